/*
 * Draws the few things that a fighter can lose and picks which of them somebody had. The drawings
 * are kept by name, and that name is also the type used elsewhere, so a name without a drawing
 * does not compile. A picture is asked for by name, while the choice of names depends only on the
 * fighter's image number and on whether it is a boss.
 */
import { mayBeCreature } from '#art/creatures/ids';
import { all, cord, form, line, type Part, patch } from '#art/ink/marks';
import { gourd, linen, red, straw } from '#art/ink/stuffs';
import { pictures } from '#art/lazy';
import { glimpse } from '#art/places/Place';
import { oval } from '#art/shapes';
import { shades } from '#art/theme';

// What somebody has along until the deadly blow. All are drawn round (0, 0).

const cloth = shades(0x7c8cc8, 0x3c4c8c, 0x1c2450);
const dough = shades(0xffffff, 0xfbf0dc, 0xd8b48c);

const things = {
  shoe: all(
    form(cloth, '-24,8! -22,-4 -8,-8 2,-20! 14,-22 24,-18! 25,8!', { shade: 4, ink: 2.6 }),
    patch('#1c1838', 'M4-17L22-16L21-10L6-9z'),
    form(linen, 'M-25 7H26V13Q0 17-25 13z', { shade: 0, ink: 2.4 }),
  ),
  hat: all(
    cord('#c23a2b', 'M-18 8Q-6 24 10 20', 2.4),
    form(straw, '0,-20! -12,-8 -28,8! -10,14 10,14 28,8! 12,-8', { shade: 6, ink: 2.6 }),
    line('#7d5c2e', 'M-2-14L-12 10M2-14L12 10M0-12V12', 1.8, 0.8),
  ),
  /** With one bite gone. */
  bun: all(
    form(dough, '0,-18! -16,-10 -22,6 -14,15 14,15 22,6 16,-10', { shade: 6, ink: 2.6 }),
    line('#b08a64', 'M0-16L-7-5M0-16L1-4M0-16L8-5', 2),
    form(red, oval(17, 2, 9, 8), { shade: 0, ink: 2 }),
  ),
  gourd: all(
    form(gourd, '0,-22! -7,-18 -10,-10 -6,-3 -16,6 -12,18 0,21 12,18 16,6 6,-3 10,-10 7,-18', { shade: 6, ink: 2.6 }),
    cord('#c23a2b', 'M-7-3H7M5-2L14 4', 3),
  ),
} satisfies Record<string, Part>;

type Belonging = keyof typeof things;

/**
 * From -34 to 34 across and -30 to 30 down, so the origin of the drawings is its middle. The hat,
 * the widest, spans -28 to 28 and leaves room for its outline.
 */
const ROOM = { left: -34, top: -30, width: 68, height: 60 };

export const belongingsArt = pictures('ui/battle/lost', {
  thing: (name: Belonging) => glimpse(things[name], ROOM),
});

/** Creatures wear neither shoes nor hats, but have helped themselves to something. A boss has all of it. */
export function belongingsOf(image: number, isBoss: boolean): readonly Belonging[] {
  // The order counts: `loseBelongings` pairs each name with the spot of the same index, and it has
  // four spots.
  if (isBoss) return ['hat', 'gourd', 'bun', 'shoe'];
  const own: readonly Belonging[] = mayBeCreature(image) ? ['bun', 'gourd'] : ['shoe', 'hat'];
  // The same image loses the same thing each time: 7 % 2 = 1 gives a hat, or a gourd for a
  // creature.
  return [own[image % own.length]];
}
