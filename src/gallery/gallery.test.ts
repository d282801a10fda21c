import { afterEach, describe, expect, test } from 'vitest';
import { UIRoot } from '#core/UIRoot';
import { MemoryPlatform, startEngine, turn } from '#testing';
import { isChecked } from '#testing/isChecked';
import { setEdition } from '#testing/setEdition';
import { loadCatalogue } from './catalogue';
import { layoutFaults } from './faults/layoutFaults';
import { asPhone, PHONES } from './phones';
import { show, viewingTime } from './show';

const { entries, faults } = await loadCatalogue(isChecked);

afterEach(() => setEdition());

test('every exhibit can be loaded and has a name of its own', () => {
  expect(faults).toEqual([]);
});

for (const entry of entries) {
  describe(entry.name, () => {
    test.each(PHONES)('opens on the $name, and all of it can be read and tapped', async phone => {
      startEngine(asPhone(new MemoryPlatform(), phone));
      await show(entry, turn);
      await turn(viewingTime(entry));
      expect(UIRoot.instance.isLoading, 'it still waits for the server').toBe(false);
      expect(layoutFaults(entry.intended)).toEqual([]);
    });
  });
}
