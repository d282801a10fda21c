import { afterEach, expect, test } from 'vitest';
import { UIRoot } from '#core/UIRoot';
import { MemoryPlatform, startEngine, turn } from '#testing';
import { isChecked } from '#testing/isChecked';
import { setEdition } from '#testing/setEdition';
import { loadCatalogue } from './catalogue';
import { layoutFaults } from './faults/layoutFaults';
import { asPhone, type Phone } from './phones';
import { show, viewingTime } from './show';

const SHARES = 3;

/** Declares a test for every third exhibit on one phone. Each share has a test file, so that they run side by side. */
export async function testGallery(phone: Phone, share: 0 | 1 | 2): Promise<void> {
  const { entries, faults } = await loadCatalogue(isChecked);

  afterEach(() => setEdition());

  test('every exhibit can be loaded and has a name of its own', () => {
    expect(faults).toEqual([]);
  });

  for (const entry of entries.filter((_, index) => index % SHARES === share)) {
    test(`${entry.name} opens on the ${phone.name}, and all of it can be read and tapped`, async () => {
      startEngine(asPhone(new MemoryPlatform(), phone));
      await show(entry, turn);
      await turn(viewingTime(entry));
      expect(UIRoot.instance.isLoading, 'it still waits for the server').toBe(false);
      expect(layoutFaults(entry.intended)).toEqual([]);
    });
  }
}
