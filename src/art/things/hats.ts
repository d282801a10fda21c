/*
 * Draws hats whose colours and ornaments depend on a `Finish`. Each entry gives `made` a function
 * that receives the finish and returns one part, taking `cloth`, `trim`, `metal` and `sign` from
 * it. Ornaments tied to a degree of fineness go through `since`, and some outlines also read
 * `fine` directly. Marks are painted from back to front, so hollows, wings and feathers come
 * before the shell that covers their lower ends.
 */
import { all, at, cord, line, type Part, patch } from '../ink/marks';
import { oval } from '../shapes';
import { shades } from '../theme';
import { type Finish, made, since, tint } from './origins';
import { blossom, both, disc, flame, ivory, jade, red, solid, type Things } from './parts';

// What each trade wears on its head.

const dark = '#33222b';
/**
 * Serves the hollow of three hats and the hair under the crown. Its middle tone equals `dark`, so
 * flat patches and shaded hollows match as long as both are changed together.
 */
const shadow = shades(0x4a3642, 0x33222b, 0x22151c);

/** The dark hollow of a hat that lies there. */
const hollow: Part = solid(shadow, 'M26 70H86V76C86 86 72 92 56 92C40 92 26 86 26 76z', { shade: 0 });

/**
 * Only the left wing is drawn, between x = 2 and 34, and `both` supplies its counterpart. The
 * inner edge runs in under the helmet's dome, which starts near x = 20; the wing therefore has to
 * be painted before the dome.
 */
const wing = (finish: Finish): Part =>
  both(
    solid(finish.trim, 'M22 58C6 50 2 32 8 10C13 18 18 20 22 20C20 26 24 30 29 30C27 38 30 44 34 48z', {
      folds: 'M14 24Q14 38 24 50',
    }),
  );

/**
 * Grows upwards from a root at (56, 78), around which `turn` swings it. The dark tip, the shaft
 * and the dot follow `long`: at 64 the tip begins at 44.8 on the sides and dips to about 39 in the
 * middle, the shaft ends just short of it at 35.8, and the dot sits inside it at 49.9. The dark
 * patch is wider than the feather and relies on `on` to keep to its outline. The curve's control
 * points stay at 18 and 50, so a feather shorter than 50 would bulge beyond its own tip.
 */
const craneFeather = (finish: Finish, turn: number, long: number): Part =>
  at(
    56,
    78,
    { turn },
    solid(ivory, `M0 0C-15-18-15-50 0 ${-long}C15-50 15-18 0 0z`, {
      on: patch(dark, `M-20 ${-long - 4}H20V${-long * 0.7}Q0 ${-long * 0.52}-20 ${-long * 0.7}z`),
    }),
    line('#b0a6b4', `M0-10V${-long * 0.56}`, 2),
    since(2, finish, patch(tint(finish.trim), oval(0, -long * 0.78, 3.6))),
  );

/**
 * Each hat sets the sign at x = 56, at a height that suits its front. In the hair crown the pin is
 * painted between the side prongs and the middle piece, which makes it look stuck through. The
 * herb blossom grows with `fine`, from 6.5 at 0 to 8.1 at 2. The feather crown is shrunk to 0.86
 * and shifted by 8, which keeps its middle in place: 56 becomes 56.16. Its hollow stays outside
 * that group. The two balls at (15, 55) belong on the outer points of the taller outline, used
 * when `fine` is above 0; the plain one ends lower, at y = 66, so the two conditions have to
 * change together.
 */
export const hats = {
  /** Against rain, sun and acquaintances. */
  strawHat: made(
    finish =>
      all(
        cord(tint(finish.trim), 'M22 72Q30 96 56 98Q82 96 90 72', 3),
        solid(ivory, 'M6 66C30 56 82 56 106 66C92 90 20 90 6 66z', { shade: 0, on: patch(dark, 'M0 50H112V90H0z') }),
        solid(finish.cloth, 'M56 12C66 26 90 48 107 66C80 57 32 57 5 66C22 48 46 26 56 12z', {
          shade: 9,
          folds: 'M44 28Q56 24 68 28M30 44Q56 36 82 44M50 24L38 56M62 24L74 56',
        }),
        solid(finish.trim, 'M56 8L66 26Q56 22 46 26z', { shade: 4 }),
        at(56, 47, {}, finish.sign),
        disc(finish.trim, 56, 98, 5, 5, { ink: 2.2 }),
      ),
    5,
  ),

  /** It holds a knot of hair, of which none gets into the eyes. The pin is a sword, too. */
  hairCrown: made(finish =>
    all(
      since(1, finish, both(cord(tint(finish.cloth), 'M34 62Q10 70 12 94', 4))),
      solid(shadow, 'M30 90C22 74 36 60 56 60C76 60 90 74 82 90C72 100 40 100 30 90z', { shade: 0 }),
      line('#7a6474', 'M38 88Q40 76 48 70M74 88Q72 76 64 70M56 70V92', 2.4),
      since(2, finish, both(solid(finish.trim, 'M36 60C20 52 16 34 22 16C30 28 40 38 46 50z'))),
      both(solid(finish.metal, 'M42 58C29 46 29 28 35 13C45 22 52 38 54 56z')),
      at(
        56,
        44,
        { turn: -8 },
        solid(ivory, 'M-20-4H38L50 0L38 4H-20z', { shade: 3 }),
        solid(red, 'M-48-4H-30V4H-48z', { shade: 2 }),
        solid(finish.trim, 'M-33-10H-27V10H-33z', { shade: 2 }),
        disc(finish.trim, -48, 0, 5),
      ),
      solid(
        finish.metal,
        finish.fine > 2
          ? 'M56 1C59 12 74 18 71 34C71 46 68 54 64 62H48C44 54 41 46 41 34C38 18 53 12 56 1z'
          : 'M56 6C70 20 71 42 64 62H48C41 42 42 20 56 6z',
      ),
      solid(finish.trim, 'M34 56C48 62 64 62 78 56V68C64 74 48 74 34 68z', { shade: 4 }),
      at(56, 42, { scale: 1.05 }, finish.sign),
    ),
  ),

  /** Whoever wears it hears others from far away. */
  helmet: made(finish =>
    all(
      since(1, finish, wing(finish)),
      solid(red, 'M54 16C58 2 82-2 98 12C100 20 96 28 98 36C88 24 74 22 58 24z', {
        shade: 5,
        folds: 'M64 14Q80 8 92 20',
      }),
      solid(ivory, 'M32 62H80V84C72 96 40 96 32 84z', { shade: 0, on: patch(dark, 'M20 50H92V100H20z') }),
      both(solid(finish.cloth, 'M22 58L13 88C20 97 30 100 38 98L43 64z', { shade: 5, folds: 'M19 80Q28 87 40 86' })),
      solid(finish.metal, 'M20 62C18 34 34 18 56 18C78 18 94 34 92 62z', {
        shade: 10,
        shine: 'M30 50C30 38 38 30 46 28L44 34C38 38 36 44 36 52z',
      }),
      solid(finish.trim, 'M51 22L56 4L61 22z', { shade: 2 }),
      solid(finish.trim, 'M16 56C40 64 72 64 96 56V68C72 77 40 77 16 68z', { shade: 5 }),
      since(2, finish, solid(finish.trim, 'M52 62H60L58 86H54z', { shade: 2 })),
      at(56, 53, { scale: 1.1 }, finish.sign),
    ),
  ),

  /** Three herbs are sewn into it, to be chewed when there is no time. */
  herbKerchief: made(finish =>
    all(
      solid(finish.cloth, 'M84 54C98 54 108 68 106 88L96 82L88 90C90 74 86 66 78 62z', { shade: 4 }),
      hollow,
      solid(jade, 'M38 34C20 30 12 18 12 4C28 4 40 14 44 30z', { folds: 'M19 11L38 28' }),
      solid(jade, 'M64 32C62 16 70 8 86 4C92 16 86 28 74 36z', { folds: 'M81 11L70 28' }),
      cord('#5c9a5a', 'M54 34V18', 3),
      blossom(54, 14, 6.5 + finish.fine * 0.8),
      solid(finish.cloth, 'M18 66C12 42 30 28 56 28C82 28 98 42 94 66C74 77 38 77 18 66z', {
        shade: 8,
        folds: 'M28 54Q42 40 64 40M62 34Q80 38 88 50',
      }),
      solid(finish.trim, 'M16 60C42 71 70 71 96 60V73C72 84 40 84 16 73z', { shade: 4 }),
      since(2, finish, both(disc(finish.metal, 29, 72, 5, 5, { ink: 2 }))),
      since(3, finish, flame(90, 18, 8), flame(20, 30, 8)),
      disc(finish.cloth, 91, 62, 9, 8),
      at(56, 68, { scale: 1.1 }, finish.sign),
    ),
  ),

  /** It winds itself tighter while the wearer thinks. */
  scholarCap: made(finish =>
    all(
      both(solid(finish.trim, 'M32 62C14 66 6 82 6 102L14 96L22 102C22 88 28 80 40 76z', { shade: 4 })),
      hollow,
      solid(finish.cloth, 'M28 72L18 20C32 24 40 6 56 6C72 6 80 24 94 20L84 72C66 80 46 80 28 72z', {
        shade: 9,
        folds: 'M38 18L41 34M56 12V34M74 18L71 34',
      }),
      solid(finish.trim, 'M21 36C44 54 70 52 91 32L89 43C70 62 46 62 23 47z', { shade: 3 }),
      since(1, finish, solid(finish.trim, 'M25 58C46 74 68 72 87 54L85 63C68 80 46 80 27 67z', { shade: 3 })),
      since(2, finish, solid(finish.metal, 'M44 18L56 2L68 18L56 32z', { shade: 4 })),
      since(3, finish, both(flame(18, 14, 8))),
      at(56, 54, { scale: 1.15 }, finish.sign),
    ),
  ),

  /** Three feathers of a crane that doesn't know yet. */
  featherCrown: made(finish =>
    all(
      hollow,
      at(
        8,
        -9,
        { scale: 0.86 },
        since(2, finish, both(solid(finish.cloth, 'M30 84C12 78 4 62 8 44C20 50 32 62 40 76z'))),
        craneFeather(finish, -33, 64),
        craneFeather(finish, 33, 64),
        craneFeather(finish, 0, 66),
        solid(
          finish.metal,
          finish.fine > 0
            ? 'M14 56L24 92C46 102 66 102 88 92L98 56L78 70L71 50L56 68L41 50L34 70z'
            : 'M18 66L24 92C46 102 66 102 88 92L94 66L74 74L56 66L38 74z',
          { shade: 7 },
        ),
        solid(finish.trim, 'M22 82C46 92 66 92 90 82L87 94C66 104 46 104 25 94z', { shade: 4 }),
        since(1, finish, both(disc(finish.trim, 15, 55, 5, 5, { ink: 2 }))),
        at(56, 79, { scale: 1.25 }, finish.sign),
      ),
    ),
  ),
} satisfies Things;
