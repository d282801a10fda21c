import { afterEach, expect, test } from 'vitest';
import { UIRoot } from '#core/UIRoot';
import { MemoryPlatform, startEngine, turn } from '#testing';
import { isChecked } from '#testing/isChecked';
import { setEdition } from '#testing/setEdition';
import { loadCatalogue } from './catalogue';
import { layoutFaults } from './faults/layoutFaults';
import { asPhone, type Phone } from './phones';
import { show, viewingTime } from './show';

/** Declares a test for each exhibit on one phone. Each phone has a test file, so that they run side by side. */
export async function testGallery(phone: Phone): Promise<void> {
  const { entries, faults } = await loadCatalogue(isChecked);

  afterEach(() => setEdition());

  test('every exhibit can be loaded and has a name of its own', () => {
    expect(faults).toEqual([]);
  });

  for (const entry of entries) {
    test(`${entry.name} opens on the ${phone.name}, and all of it can be read and tapped`, async () => {
      startEngine(asPhone(new MemoryPlatform(), phone));
      await show(entry, turn);
      await turn(viewingTime(entry));
      expect(UIRoot.instance.isLoading, 'it still waits for the server').toBe(false);
      expect(layoutFaults(entry.intended)).toEqual([]);
    });
  }
}
