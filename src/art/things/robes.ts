/*
 * Draws clothes and armour that change with a finish, which brings the colours for cloth, trim and
 * metal, a sign, and a number for how fine the piece is. Each robe is a callback given to made,
 * and it reads everything variable from the finish, so one outline serves all versions. The finer
 * the piece, the more is added through since or chosen by finish.fine, such as wider hems or other
 * shoulders. Collar, patches and drops are shared builders that have to stand above the table.
 */
import { all, at, cord, line, type Part, patch } from '../ink/marks';
import { oval } from '../shapes';
import { css, mix } from '../svg';
import { type Shades, shades } from '../theme';
import { type Finish, made, since, tint } from './origins';
import { both, disc, gold, ivory, red, solid, type Things, teal, wood } from './parts';

// What each trade wears.

const lining = '#33222b';

/** Washed until hardly any colour is left. */
const pale = ({ light, base }: Shades): Shades => shades(0xffffff, mix(0xffffff, light, 0.55), mix(light, base, 0.45));

/**
 * Put it after the body of the robe, or the cloth covers it. The first stroke always ends at
 * 57,46, by the tip of the dark lining; only the second, which crosses over it, follows bottom.
 * Above 60 it swings further left: 62 ends at 46,62, while 60 and 58 end at x 52. Exactly 60 still
 * counts as short.
 */
const collar = (finish: Finish, bottom: number): Part =>
  all(
    patch(lining, 'M44 18Q56 26 68 18L56 46z'),
    cord(tint(finish.trim), `M45 18Q48 32 57 46M67 18Q64 36 ${bottom > 60 ? 46 : 52} ${bottom}`, 4),
  );

/**
 * The square is 2 * size wide, and the pair of threads on each axis crosses opposite edges. Each
 * stitch is 7 long whatever the size, 3 outside the edge and 4 inside: with size 7 the left one
 * runs from -10 to -3 across the edge at -7. Below size 4 the inner ends would pass the middle. In
 * the path the minus of -3 also parts two numbers, so a positive value there needs a space before
 * it.
 */
const patchOf = (color: Shades, x: number, y: number, turn: number, size: number): Part =>
  at(
    x,
    y,
    { turn },
    solid(color, `M${-size} ${-size}H${size}V${size}H${-size}z`, { ink: 1.8, shade: 0 }),
    line(
      '#fff6dc',
      `M${-size - 3}-3H${4 - size}M${size - 4} 3H${size + 3}M-3 ${-size - 3}V${4 - size}M3 ${size - 4}V${size + 3}`,
      2,
    ),
  );

/**
 * Its point is 10 above the given spot and its round end about 7 below, with 6 to either side. The
 * lowest one on the spell robe, at 25,102, therefore ends near 109 and still fits the square. The
 * white glint has to follow the teal shape to be seen.
 */
const drop = (x: number, y: number): Part =>
  at(
    x,
    y,
    {},
    solid(teal, 'M0-10C2-5 6-2 6 2C6 9-6 9-6 2C-6-2-2-5 0-10z', { ink: 2, shade: 0 }),
    patch('#ffffff', oval(-2, 2, 1.8)),
  );

/**
 * Read each list from back to front: skirts and sleeves, body, trim, and the sign near the end so
 * that no cloth hides it. On the heavy armour the belt and the lock come even later. Its shoulders
 * have three outlines: round at fine 0, another at 1, and the jagged one from 2 up. The plain robe
 * has a hem 7 wide along the bottom edge alone at fine 0, and one 11 wide round the whole outline
 * at fine 2. The cloak's shoes both point left, so they are mapped over two x values and not
 * mirrored.
 */
export const robes = {
  /** There is more patch than cloth, so it lasts. */
  patchedCoat: made(
    finish =>
      all(
        both(solid(finish.cloth, 'M42 18L30 24L6 58L22 74L40 54z', { shade: 5 })),
        solid(finish.cloth, 'M42 18Q56 26 70 18L82 42L80 92L70 88L62 94L52 89L42 94L32 90L30 42z', { shade: 8 }),
        collar(finish, 62),
        cord(tint(finish.trim), 'M31 66Q56 73 81 66', 4),
        patchOf(finish.trim, 70, 46, 8, 7),
        patchOf(finish.metal, 42, 82, -10, 7),
        patchOf(red, 22, 56, 38, 6),
        at(39, 43, {}, finish.sign),
      ),
    5,
  ),

  /** A plate for the chest, tied like an apron: the back is a matter for friends. */
  lightArmour: made(finish =>
    all(
      both(
        all(
          solid(finish.cloth, 'M30 74L6 96L18 103L38 82z', { shade: 3 }),
          solid(finish.cloth, 'M30 78C14 58 0 62 1 74C2 86 16 88 30 78z', { shade: 3, folds: 'M12 74L26 76' }),
        ),
      ),
      solid(finish.cloth, 'M32 76L26 98L42 102L56 98L70 102L86 98L80 76z', {
        shade: 5,
        folds: 'M44 82L40 98M68 82L72 98',
      }),
      since(
        2,
        finish,
        both(solid(finish.trim, 'M34 24C22 12 14 12 4 18C6 32 16 40 30 40z', { folds: 'M10 20Q20 22 28 32' })),
      ),
      solid(
        finish.metal,
        'M32 18L45 14C47 32 65 32 67 14L80 18C79 32 84 40 94 46C86 58 84 68 86 80C70 90 42 90 26 80C28 68 26 58 18 46C28 40 33 32 32 18z',
        { shade: 9, hem: true, hemColor: tint(finish.trim), hemWidth: 8 },
      ),
      since(1, finish, line(css(finish.trim.light), 'M32 68Q56 80 80 68', 3)),
      since(3, finish, both(solid(finish.trim, 'M44 44C32 40 28 46 24 56C34 56 42 58 48 56z', { shade: 2 }))),
      disc(finish.trim, 56, 52, 15),
      at(56, 52, {}, finish.sign),
    ),
  ),

  /** Two must help to put it on, three to take it off: its lock is the reason. */
  heavyArmour: made(finish =>
    all(
      since(3, finish, solid(finish.cloth, 'M30 26L12 100L56 92L100 100L82 26z', { shade: 5 })),
      solid(finish.cloth, 'M34 64L24 96L40 102L56 98L72 102L88 96L78 64z', {
        shade: 6,
        folds: 'M45 72L40 100M56 72V97M67 72L72 100',
        hem: 'M24 96L40 102L56 98L72 102L88 96',
        hemColor: tint(finish.trim),
        hemWidth: 8,
      }),
      solid(finish.metal, 'M36 18Q56 30 76 18L86 38Q78 52 82 72Q56 80 30 72Q34 52 26 38z', { shade: 8 }),
      cord(tint(finish.trim), 'M37 17Q46 32 56 32T75 17', 5),
      both(
        all(
          solid(finish.metal, 'M32 40L10 52Q8 62 14 72L34 58z', { shade: 4 }),
          solid(
            finish.trim,
            finish.fine > 1
              ? 'M42 14L26 10L20 2L17 14L4 12L9 24L0 30L8 38Q7 48 12 52L40 38z'
              : finish.fine > 0
                ? 'M42 14L22 12L10 4L12 20Q3 32 5 46Q7 50 12 52L40 38z'
                : 'M42 14Q14 10 4 36Q5 46 10 51L40 38z',
            { shade: 6, folds: 'M14 36Q22 25 34 23' },
          ),
        ),
      ),
      at(56, 52, { scale: 1.25 }, finish.sign),
      cord(tint(finish.trim), 'M31 73Q56 81 81 73', 5),
      line('#2a1f26', 'M51 78V72Q56 66 61 72V78', 6.5),
      line('#e8e8f0', 'M51 78V72Q56 66 61 72V78', 2.6),
      solid(gold, 'M47 77H65V92H47z', { shade: 4, ink: 2.2 }),
      patch(lining, `${oval(56, 83, 2.4)}M55 83H57L58 89H54z`),
    ),
  ),

  /** White, so that somebody sees where it bleeds. */
  plainRobe: made(finish =>
    all(
      cord(css(wood.base), 'M4 25H108', 4),
      solid(pale(finish.cloth), 'M42 17Q56 24 70 17L102 20V56L76 50L84 102H28L36 50L10 56V20z', {
        shade: 8,
        hem: finish.fine > 0 ? true : 'M84 102H28',
        hemColor: tint(finish.cloth),
        hemWidth: 7 + finish.fine * 2,
        folds: 'M46 72L42 96M66 72L70 96M36 50L38 34M76 50L74 34',
      }),
      collar(finish, 60),
      solid(finish.cloth, 'M35 58Q56 65 77 58L78 70Q56 77 34 70z', { shade: 3 }),
      since(2, finish, both(solid(finish.trim, 'M8 18H17V59L8 61z', { shade: 3 }))),
      since(3, finish, solid(finish.trim, 'M34 16L56 24L78 16L74 32L56 36L38 32z', { shade: 4 })),
      patch('#d2302a', 'M86 33Q92 41 86 45Q80 41 86 33z'),
      at(56, 66, { scale: 1.1 }, finish.sign),
    ),
  ),

  /** A small rain fits into its sleeve. */
  spellRobe: made(finish => {
    // Shared by both sleeves and the body, so their borders stay alike: 8 wide at fine 0, 14 at
    // fine 3. It is spread after each piece's own hem path, so it must not get a hem key itself,
    // or that would replace the three different paths.
    const hem = { hemColor: tint(finish.trim), hemWidth: 8 + finish.fine * 2 };
    // The sleeves come before the body, which hides their inner ends. The trim panel starts at y
    // 66 and the belt, drawn later, lies over that upper edge. The two metal discs are placed one
    // by one, at 18,44 and 92,64, because the sleeves are not mirror images: a mirrored disc would
    // sit at 94,44, too high for the right sleeve's slope.
    return all(
      drop(9, 76),
      drop(22, 82),
      drop(10, 97),
      drop(25, 102),
      solid(finish.cloth, 'M48 16C32 14 14 20 2 30L6 58C18 68 32 62 44 48z', {
        shade: 5,
        hem: 'M2 30L6 58C18 68 32 62 44 48',
        ...hem,
      }),
      solid(finish.cloth, 'M64 16C84 22 98 42 107 72C102 84 84 86 72 78L66 46z', {
        shade: 5,
        hem: 'M107 72C102 84 84 86 72 78',
        ...hem,
      }),
      solid(finish.cloth, 'M44 16Q56 24 68 16C74 40 76 70 82 98Q56 106 32 98C38 70 38 40 44 16z', {
        shade: 8,
        hem: 'M82 98Q56 106 32 98',
        ...hem,
        folds: 'M48 76L45 94M64 76L67 94',
      }),
      since(1, finish, solid(finish.trim, 'M52 66H60L63 98Q56 100 49 98z', { shade: 3 })),
      since(2, finish, both(solid(finish.trim, 'M46 14C34 14 26 18 18 26C26 34 42 34 50 28z', { shade: 3 }))),
      since(3, finish, disc(finish.metal, 18, 44, 6), disc(finish.metal, 92, 64, 6)),
      collar(finish, 58),
      cord(tint(finish.trim), 'M38 62Q56 68 74 62', 5),
      at(56, 64, { scale: 1.1 }, finish.sign),
    );
  }),

  /** Wide: somebody hides behind it. */
  craneCloak: made(finish =>
    all(
      ...[42, 66].map(x =>
        all(
          solid(ivory, `M${x - 4} 80H${x + 8}V98H${x - 4}z`, { shade: 0 }),
          solid(wood, `M${x - 3} 93H${x + 10}V105H${x - 15}Q${x - 15} 96 ${x - 3} 93z`, { shade: 2 }),
        ),
      ),
      solid(
        ivory,
        'M42 18Q56 26 70 18C90 32 100 56 106 80L96 76L90 87L80 79L72 89L62 81L52 89L42 80L32 88L24 78L14 84L6 78C12 56 22 32 42 18z',
        {
          shade: 9,
          hem: 'M106 80L96 76L90 87L80 79L72 89L62 81L52 89L42 80L32 88L24 78L14 84L6 78',
          hemColor: lining,
          hemWidth: 15,
        },
      ),
      line('#9a8fa4', 'M22 56Q29 66 36 56Q43 66 50 56M62 56Q69 66 76 56Q83 66 90 56', 2.4),
      solid(finish.cloth, 'M42 14Q56 24 70 14L82 28Q74 44 56 46Q38 44 30 28z', {
        shade: 5,
        hem: finish.fine > 0 ? true : undefined,
        hemColor: tint(finish.trim),
        hemWidth: 6,
      }),
      since(2, finish, both(solid(finish.trim, 'M32 26C20 22 14 28 10 38C22 42 32 42 40 38z', { shade: 3 }))),
      cord(tint(finish.cloth), 'M52 46L46 66M60 46L66 66', 4),
      since(3, finish, both(disc(finish.metal, 46, 68, 5, 5, { ink: 2 }))),
      at(56, 42, { scale: 1.1 }, finish.sign),
    ),
  ),
} satisfies Things;
