import { afterEach, expect, test } from 'vitest';
import { UIRoot } from '#core/UIRoot';
import { MemoryPlatform, startEngine, turn } from '#testing';
import { isChecked } from '#testing/isChecked';
import { closeEverything, watchLeftovers } from '#testing/leftovers';
import { setEdition } from '#testing/setEdition';
import { WindowKit } from '#ui/kit/WindowKit';
import { MARKS, withAwkwardNames } from './awkwardNames';
import { type Entry, loadCatalogue } from './catalogue';
import { layoutFaults } from './faults/layoutFaults';
import { nameFaults } from './faults/nameFaults';
import { asPhone, type Phone, SHORT_PHONE } from './phones';
import { logInFor, takeSteps, viewingTime } from './show';
// Loading the game is no part of the first test's time.
import '#game/makeWorld';

const SHARES = 3;

const AWKWARD = `"${MARKS}…" stands for any player's name, as wide as it may be`;

async function look(entry: Entry, note?: string): Promise<void> {
  await takeSteps(entry, turn);
  await turn(viewingTime(entry));
  expect(UIRoot.instance.isLoading, 'it still waits for the server').toBe(false);
  expect(layoutFaults(entry.intended), note).toEqual([]);
}

async function visit(entry: Entry): Promise<void> {
  await logInFor(entry, turn);
  await look(entry);
}

/** With awkward names, and on until its windows are closed. One phone is enough for both. */
async function visitThoroughly(entry: Entry): Promise<void> {
  await logInFor(withAwkwardNames(entry), turn);
  const leftovers = watchLeftovers();
  await look(entry, AWKWARD);
  expect(nameFaults(), AWKWARD).toEqual([]);
  if (!WindowKit.instance.hasOpenWindow) return;
  await closeEverything();
  expect(leftovers(), 'left behind after closing').toEqual([]);
}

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
      await (phone === SHORT_PHONE ? visitThoroughly(entry) : visit(entry));
    });
  }
}
