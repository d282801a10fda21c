/*
 * Draws six kinds of footwear, each from a finish that supplies the colours, the sign and a
 * fineness, so that one outline serves many versions. The exported entries hand their drawing
 * functions to made. Inside them the parts run from back to front, because what is painted later
 * covers what came before. The helpers for a sandal and a wing draw around their own origin, and
 * at sets the result in place.
 */
import { all, at, cord, line, type Part, patch } from '../ink/marks';
import { oval } from '../shapes';
import { css } from '../svg';
import { type Finish, made, since, tint } from './origins';
import { disc, flame, ivory, solid, type Things } from './parts';

// What each trade walks in. Toes point to the left.

const dark = '#33222b';

/**
 * Drawn around (0, 0), from 44 above it to about 38 below, so that a pair can be set down by its
 * middle: at (33, 58) the sole runs from 14 to about 96 before it is turned. The weave lines reach
 * 20 to each side, past the edge at about 17, so that none stops short of it. The knot has to
 * follow the strap, for it covers the point at (0, -27) where the two curves meet.
 */
const sandal = (finish: Finish): Part =>
  all(
    solid(
      finish.cloth,
      'M0-44C15-44 19-28 17-10C16 4 17 14 16 24C14 42-14 42-16 24C-17 14-16 4-17-10C-19-28-15-44 0-44z',
      {
        shade: 0,
        hem: true,
        hemColor: css(finish.cloth.deep),
        hemWidth: 9,
        on: line(css(finish.cloth.deep), 'M-20-2H20M-20 8H20M-20 18H20M-20 28H20', 2.4, 0.7),
      },
    ),
    cord(tint(finish.trim), 'M-17 6Q-12-14 0-27Q12-14 17 6', 5),
    disc(finish.trim, 0, -28, 5, 5, { ink: 2 }),
  );

/**
 * The root lies on (0, 0) and the tips point up and to the right, away from the toes. Trim colour
 * needs a fineness above 1; up to 1 it stays ivory. The wind boots also scale by fineness: at 2
 * the upper wing gets 0.82 + 0.2 = 1.02 and the lower 0.7 + 0.16 = 0.86. Both are painted before
 * the boot, whose cloth hides the roots at (80, 60) and (78, 74).
 */
const pinion = (finish: Finish): Part =>
  solid(
    finish.fine > 1 ? finish.trim : ivory,
    'M0 0C-2-16 8-32 30-40C30-32 28-28 24-24C30-24 32-22 33-20C29-14 25-12 20-11C24-10 26-8 27-6C20 2 8 6 0 0z',
    {
      shade: 4,
      folds: 'M8-8Q14-18 24-24M9-4Q16-10 21-11',
    },
  );

/**
 * Every entry ends with the sign, so that no other part covers it. The numbers given to since
 * stand in painting order and need not rise: in swiftBoots the trim band for 2 comes before the
 * metal toe cap for 1, because the cap overlaps the band. In mountainShoes the spikes come first,
 * so that the ivory cuff, from 22 to 36, hides their lower edge at 30 to 32.
 */
export const shoes = {
  /** Worn out on the way, plaited anew on the spot. */
  strawSandals: made(
    finish =>
      all(
        at(33, 58, { turn: -9 }, sandal(finish)),
        at(79, 56, { turn: 9 }, sandal(finish)),
        line(css(finish.cloth.light), 'M28 98L20 106M33 99L32 108', 3),
        at(56, 22, { scale: 1.1 }, finish.sign),
      ),
    5,
  ),

  /** Who comes first draws first. */
  swiftBoots: made(finish =>
    all(
      cord('#ffffff', 'M92 34H106M94 50H108M98 66H108', 3),
      solid(finish.cloth, 'M44 12H84C84 38 86 56 92 76L90 92H12C4 88 4 80 8 74C20 74 36 66 42 50C46 38 44 24 44 12z', {
        shade: 9,
        folds: 'M48 50Q60 54 68 48',
      }),
      since(2, finish, solid(finish.trim, 'M41 52C56 62 74 62 88 54L90 66C74 74 52 74 34 62z', { shade: 3 })),
      since(1, finish, solid(finish.metal, 'M8 74C20 74 32 68 38 60L46 78Q30 90 14 88Q6 82 8 74z', { shade: 5 })),
      solid(finish.trim, 'M8 88L2 78Q4 70 8 72C10 82 14 86 24 87H93V99H24Q12 98 8 88z', { shade: 4 }),
      solid(finish.trim, 'M40 10H88V23H40z', { shade: 4 }),
      since(3, finish, flame(98, 84, 10)),
      at(66, 38, { scale: 1.15 }, finish.sign),
    ),
  ),

  /** There is iron in the soles, so that no wind moves them. */
  mountainShoes: made(finish =>
    all(
      since(3, finish, solid(finish.metal, 'M40 30L34 14L50 22L60 10L68 22L84 14L80 32z')),
      solid(finish.cloth, 'M38 28H84C84 42 92 54 98 70V82H10C6 62 22 56 34 50C40 44 40 36 38 28z', {
        shade: 9,
        folds: 'M22 60Q30 66 30 78',
      }),
      cord(tint(finish.trim), 'M38 44L54 52M32 52L48 62M52 42L40 62', 3.4),
      solid(ivory, 'M34 22H88V36H34z', { shade: 4 }),
      since(1, finish, solid(finish.metal, 'M8 82C4 64 16 58 28 55Q36 66 32 82z', { shade: 5 })),
      since(2, finish, solid(finish.metal, 'M84 54L98 64L106 58L102 74V82H82z', { shade: 4 })),
      solid(finish.metal, 'M4 78H104V92L98 104H88L84 94H76L72 104H62L58 94H50L46 104H36L32 94H24L20 104H10L4 92z', {
        shade: 5,
      }),
      at(72, 62, { scale: 1.15 }, finish.sign),
    ),
  ),

  /** They wake no patient. */
  softShoes: made(finish =>
    all(
      solid(finish.cloth, 'M12 54L12 24L34 40zM40 40L62 26L62 56z', { shade: 4 }),
      solid(
        finish.cloth,
        'M6 72C4 48 18 36 38 36C58 36 64 50 80 54C92 56 100 50 106 50C112 66 110 82 102 92H24C13 92 7 86 6 72z',
        {
          shade: 9,
        },
      ),
      at(86, 57, { turn: -6 }, disc(ivory, 0, 0, 23, 10, { shade: 0 }), patch(dark, oval(0, 0, 16, 5.5))),
      line('#2a1f26', 'M17 60Q23 66 29 60M44 60Q50 66 56 60', 3.2),
      patch('#2a1f26', 'M32 66H41L36.500 71z'),
      line('#fff6e8', 'M3 68L14 69M4 78L15 75M59 69L68 69M58 75L67 79', 2.4),
      solid(finish.trim, 'M12 86H106V98H24Q14 97 12 86z', { shade: 3 }),
      since(1, finish, disc(finish.trim, 37, 48, 5, 5, { ink: 2 })),
      since(2, finish, disc(finish.trim, 23, 50, 4, 4, { ink: 2 }), disc(finish.trim, 51, 50, 4, 4, { ink: 2 })),
      since(3, finish, flame(12, 20, 8), flame(62, 22, 8)),
      at(86, 80, { scale: 1.05 }, finish.sign),
    ),
  ),

  /** They touch neither mud nor reason. */
  cloudShoes: made(finish =>
    all(
      solid(
        ivory,
        'M14 104C0 102 0 84 14 84C16 72 34 72 38 82C46 72 64 72 68 82C76 74 92 76 94 86C108 86 108 104 96 104z',
        { shade: 6 },
      ),
      line('#8fb8e0', 'M20 92Q26 86 32 92M54 94Q62 86 70 94', 2.4),
      solid(
        finish.cloth,
        'M38 80C18 78 4 62 6 40C8 22 30 20 32 34C33 44 22 44 22 38C18 54 34 56 48 48C58 42 62 34 66 30H94C92 42 96 54 98 66L96 80z',
        { shade: 8 },
      ),
      since(2, finish, solid(finish.trim, 'M60 36C52 38 46 46 38 52Q44 62 54 58Q64 54 68 38z', { shade: 3 })),
      solid(finish.trim, 'M24 74C40 78 70 72 99 70V83H44Q30 82 24 74z', { shade: 3 }),
      solid(finish.trim, 'M60 26H98V38H58z', { shade: 3 }),
      since(1, finish, disc(finish.trim, 26, 38, 5)),
      since(3, finish, flame(79, 16, 10)),
      at(72, 56, { scale: 1.15 }, finish.sign),
    ),
  ),

  /** The wind arrives before the foot. */
  windBoots: made(finish =>
    all(
      cord('#ffffff', 'M36 40H14Q2 38 6 28Q14 20 20 28M34 54H10M30 68Q16 66 4 70', 3.6),
      at(80, 60, { scale: 0.82 + finish.fine * 0.1 }, pinion(finish)),
      since(1, finish, at(78, 74, { turn: 26, scale: 0.7 + finish.fine * 0.08 }, pinion(finish))),
      solid(finish.cloth, 'M46 18H80C80 38 82 54 88 72L88 90H20C12 86 14 74 24 72C38 68 48 58 48 42z', {
        shade: 8,
        folds: 'M50 54Q60 58 68 52',
      }),
      solid(finish.trim, 'M16 84H90V96H24Q16 94 16 84z', { shade: 3 }),
      solid(finish.trim, 'M40 14L52 22L62 12L72 22L86 14V30H42z', { shade: 3 }),
      since(2, finish, solid(finish.metal, 'M18 84C14 74 26 72 36 68Q46 76 44 86z', { shade: 3 })),
      at(66, 46, { scale: 1.15 }, finish.sign),
    ),
  ),
} satisfies Things;
