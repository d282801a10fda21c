/*
 * Paints an evening scene of four gates on floating rocks, joined by stepped paths to one square
 * with a fallen signpost and a figure holding a cup. The sky and the ground are exported as
 * separate pictures, with a box in the same units that gives the visible part. Both pictures are
 * moved right by 40, so backgrounds drawn from -44 to 684 cover -4 to 724, a little past a width
 * of 720. Later parts lie over earlier ones, so the order of arguments is the order of depth:
 * rocks, paths, square, gates with their mist, then signpost and figure.
 */
import { fade, shine } from '../grounds/parts';
import { all, at, cord, flat, form, line, type Part, patch } from '../ink/marks';
import { oval } from '../shapes';
import { gold, type Shades, shades } from '../theme';

/**
 * The pictures below are built while the module loads, so a palette or a small helper must stand
 * above the first constant that uses it. Nearly all of these palettes run from light to dark.
 */
const rock = shades(0xb89cc8, 0x7c609c, 0x463670);
const pavement = shades(0xffe8cc, 0xe4b8b0, 0xb088a4);
const flagstones = shades(0xf4d8c4, 0xc49cac, 0x7c6292);
const lacquer = shades(0xf07a55, 0xc4382f, 0x7a1c28);
const plinth = shades(0xf4e8e4, 0xbcaec8, 0x6c6090);
const tiles = shades(0x7ca8e0, 0x41629c, 0x28345c);
const bark = shades(0xc88c64, 0x845040, 0x48282e);
const darkBark = shades(0xa8704e, 0x6c4038, 0x3c2228);
const needles = shades(0x8cd0a0, 0x3f8a72, 0x205450);
const feathers = shades(0xffffff, 0xf4f0f6, 0xbcb4d0);
const coral = shades(0xfff4e8, 0xe4b8b4, 0x946c94);
const shell = shades(0xffe8dc, 0xf0a494, 0xa85478);
const water = shades(0xc8f4f4, 0x6cc4d8, 0x3484b0);
const silver = shades(0xf8f4fc, 0xb4a4d0, 0x5c4c88);
/**
 * Runs from dark to light, against the order of the palettes around it, so sorting its tones like
 * the others would turn the sky inside the moon gate upside down.
 */
const night = shades(0x1c2458, 0x2c3c84, 0x5c74b8);
const hole = shades(0xc8a08c, 0xaa827e, 0x8c6470);
const trunk = shades(0xeab880, 0xa86a44, 0x5c3434);
const stump = shades(0xa8846c, 0x6c4c50, 0x3c2a3c);
/**
 * This and the next three palettes colour the arrows of the signpost, one for each gate.
 */
const sunYellow = shades(0xfff0b8, 0xf0b050, 0xb86c30);
const pineGreen = shades(0xc8ecc8, 0x6cb48c, 0x38705c);
const tideBlue = shades(0xc8f0f4, 0x64b4cc, 0x306c94);
const moonWhite = shades(0xece4fc, 0xa494d0, 0x5c4c8c);
const dress = shades(0xb08ae0, 0x7448a8, 0x40246c);
const skirt = shades(0xffffff, 0xece0f4, 0xb09ccc);
const robe = shades(0xf0c4f0, 0xc48cd0, 0x74488c);
const sash = shades(0xa8ecec, 0x58b4c4, 0x2c7088);
const skin = shades(0xffeadb, 0xf8c9a8, 0xd08d72);
const cup = shades(0xffffff, 0xe4ecf8, 0xa0b0d4);
const sleeve = shades(0xd8a0dc, 0xa46cb8, 0x5c3878);
const hair = shades(0xc8a4f0, 0x8454b8, 0x4a2a78);
/**
 * Mostly drawn 1.4 wide at 0.6 opacity for creases and joints inside a shape; full strength and
 * greater width are kept for small features such as lashes and a beak.
 */
const INK = '#2a1f26';

/**
 * Both patches end with the same curve along the bottom, so the deep belly fits the light body
 * exactly; change that curve in both. The body is roughly 210 wide before scaling, so 0.46 gives a
 * cloud of about 97. The colours come from the caller because lower clouds are darker: the pair at
 * y 630 is paler than the one at 930.
 */
const cloud = (x: number, y: number, scale: number, light: string, deep: string): Part =>
  at(
    x,
    y,
    { scale },
    patch(
      light,
      'M-100 20C-112 0-92-14-76-8C-74-32-40-38-28-20C-14-42 26-40 34-16C50-30 82-20 78 0C100-6 114 10 100 20C80 36-80 36-100 20z',
    ),
    patch(deep, 'M-100 20C-60 22-40 10-10 18C20 10 60 22 104 10C106 14 104 18 100 20C80 36-80 36-100 20z', 0.8),
  );

/** A piece of rock that floats, below a gate. */
function isle(left: number, y: number, wide: number): Part {
  // Turns a share of the width into a whole x: for left 4 and width 176, 0.2 gives 39 and 1 gives
  // 180. Only x follows the width; the depths are fixed offsets from `y`, so a wider rock gets no
  // deeper. The upper edge is kept in `top` because the outline and the pale surface must both
  // begin with it. Each rock is centred under its gate, here at 4 + 88 = 92.
  const x = (share: number) => Math.round(left + share * wide);
  const top = `M${left} ${y}C${x(0.2)} ${y - 12} ${x(0.8)} ${y - 12} ${x(1)} ${y}`;
  return form(
    rock,
    `${top}C${x(0.98)} ${y + 14} ${x(0.8)} ${y + 20} ${x(0.72)} ${y + 38}C${x(0.6)} ${y + 30} ${x(0.5)} ${y + 56} ${x(0.4)} ${y + 40}C${x(0.3)} ${y + 42} ${x(0.2)} ${y + 18} ${left} ${y}z`,
    {
      shade: 0,
      on: patch('#e8c8dc', `${top}C${x(0.75)} ${y + 12} ${x(0.25)} ${y + 12} ${left} ${y}z`, 0.8),
      folds: `M${x(0.3)} ${y + 14}L${x(0.35)} ${y + 28}M${x(0.55)} ${y + 16}L${x(0.54)} ${y + 34}M${x(0.75)} ${y + 12}L${x(0.7)} ${y + 24}`,
    },
  );
}

/**
 * The joints are a separate path and are not worked out from the outline, so moving an edge means
 * moving the ends of its steps too.
 */
const way = (outline: string, steps: string): Part =>
  all(form(pavement, outline, { shade: 0, ink: 2.2, line: '#4c3468' }), line('#7c5880', steps, 1.8, 0.55));

/**
 * Each outline climbs one edge from the square to a gate and comes back down the other, and each
 * step joins two facing points. The two end pairs get no step: the first path has 23 points on
 * each edge and 21 steps. Its width shrinks from about 39 at the foot to about 8 at the top, which
 * makes the far gate look distant. The second path ends at y 868, precisely where the foot of the
 * moon gate stands.
 */
const ways: Part = all(
  way(
    'M234 1047L240 1024L246 1001L251 978L254 955L256 933L256 911L256 889L254 867L250 846L246 826L240 805L234 786L226 766L217 747L208 729L197 712L185 695L173 678L160 663L145 648L131 634L115 621L109 627L124 641L138 655L151 671L163 686L174 703L184 719L194 737L202 755L209 773L216 792L221 811L225 830L228 850L230 870L231 890L230 910L228 930L225 951L221 972L215 992L208 1013L198 1033z',
    'M240 1024L208 1013M246 1001L215 992M251 978L221 972M254 955L225 951M256 933L228 930M256 911L230 910M256 889L231 890M254 867L230 870M250 846L228 850M246 826L225 830M240 805L221 811M234 786L216 792M226 766L209 773M217 747L202 755M208 729L194 737M197 712L184 719M185 695L174 703M173 678L163 686M160 663L151 671M145 648L138 655M131 634L124 641',
  ),
  way(
    'M335 1014L335 996L337 978L339 960L341 943L342 925L344 907L345 888L345 868L319 868L317 886L314 903L310 920L306 937L301 953L296 970L291 988L285 1006z',
    'M335 996L291 988M337 978L296 970M339 960L301 953M341 943L306 937M342 925L310 920M344 907L314 903M345 888L317 886',
  ),
  way(
    'M213 1029L196 1020L179 1008L164 993L150 977L137 960L126 942L117 925L109 908L83 916L89 936L98 957L108 978L120 998L135 1018L150 1037L168 1055L187 1071z',
    'M196 1020L168 1055M179 1008L150 1037M164 993L135 1018M150 977L120 998M137 960L108 978M126 942L98 957M117 925L89 936',
  ),
  way(
    'M451 1072L473 1058L493 1043L511 1027L526 1010L539 992L549 973L556 953L561 933L531 927L526 943L519 958L509 972L498 985L484 997L468 1009L450 1019L429 1028z',
    'M473 1058L450 1019M493 1043L468 1009M511 1027L484 997M526 1010L498 985M539 992L509 972M549 973L519 958M556 953L526 943',
  ),
);

/**
 * Must come after the paths, whose lower ends lie inside this outline and are hidden by it;
 * otherwise their cut ends would show on the stones. The joints are an inner ring from x 140 to
 * 516 and short spokes from there to the rim, so a new rim needs new spokes.
 */
const square: Part = all(
  form(
    flagstones,
    'M94 1064C94 1010 200 984 330 984C460 984 562 1012 562 1064C562 1112 460 1134 330 1134C200 1134 94 1112 94 1064z',
    { shade: 'M94 1070C140 1120 260 1124 330 1124C440 1124 540 1110 562 1064V1140H94z', shadeOpacity: 0.4, ink: 2.6 },
  ),
  line(
    '#6a4c7c',
    'M140 1060C140 1024 230 1004 330 1004C430 1004 516 1026 516 1060C516 1094 430 1110 330 1110C230 1110 140 1094 140 1060M330 984V1004M330 1110V1126M96 1060H140M516 1060H560M190 1000L216 1016M470 1000L446 1016M180 1112L212 1096M480 1112L450 1096',
    2,
    0.6,
  ),
);

/**
 * Zero is the middle of the threshold, so the gate can be set straight on its rock at y 612. At a
 * scale of 0.7 the roof, 236 high, reaches up to about y 447. The view comes first because the
 * frame trims it: its sides at -52 and 52 meet the inner edges of the posts, and its top at -172
 * lies behind the golden beam, which covers -180 to -164.
 */
const gateOfDawn: Part = at(
  92,
  612,
  { scale: 0.7 },
  shine('sunrise', 0xffe49a, 0, -120, 150, 150, 0.85),
  fade('morning', [0xffd070, 0xffab6a, 0xffe6b0], 'M-52 0V-172H52V0z'),
  patch('#fff8d4', oval(0, -64, 30)),
  line('#fff8d4', 'M0-104V-122M-34-86L-46-100M34-86L46-100M-42-52H-50M42-52H50', 5),
  patch('#7aa6d8', 'M-52 0V-32C-36-44-20-26 0-36C20-46 36-26 52-36V0z'),
  patch('#b4d4f0', 'M-52 0V-14C-20-26 20-8 52-18V0z'),
  form(lacquer, 'M-68-178h16v182h-16z', { shade: 0, ink: 2.6 }),
  form(plinth, 'M-73-10h26v14h-26z', { shade: 0, ink: 2.2 }),
  form(lacquer, 'M52-178h16v182h-16z', { shade: 0, ink: 2.6 }),
  form(plinth, 'M47-10h26v14h-26z', { shade: 0, ink: 2.2 }),
  form(gold, 'M-80-180H80V-164H-80z', { shade: 0, ink: 2.2 }),
  form(tiles, 'M-112-186C-84-190-72-206-62-222H62C72-206 84-190 112-186L104-172H-104z', { shade: 0, ink: 2.6 }),
  line(INK, 'M-40-218L-52-178M-14-220L-18-176M14-220L18-176M40-218L52-178', 1.4, 0.6),
  form(gold, 'M-70-222C-60-232-40-236 0-236C40-236 60-232 70-222z', { shade: 0, ink: 2.4 }),
);

/**
 * Zero lies near the bottom of the needles, so scaling a tuft leaves it sitting on its branch. The
 * tufts are drawn after both trunks to hide their cut tops.
 */
const tuft = (x: number, y: number, scale = 1): Part =>
  at(
    x,
    y,
    { scale },
    form(needles, 'M-44 8C-48-4-36-12-28-10C-24-24-6-28 2-20C12-28 28-20 28-10C38-12 48-4 44 8C26 14-26 14-44 8z', {
      shade: 0,
      ink: 2.5,
    }),
    line(INK, 'M-28 0L-24-6M-8-4L-6-12M12-4L14-12M28 2L30-4', 1.4, 0.6),
  );

/**
 * Placed in the units of the pine gate, so it moves with that gate. The leg ends at -206 + 26 =
 * -180, inside the top tuft at -178; move one and the bird no longer stands on the tree.
 */
const crane: Part = at(
  0,
  -206,
  {},
  form(feathers, 'M-8 12C-26 10-30-4-14-8C-4-8 8-4 24-10C22 2 10 12-8 12z', { shade: 0, ink: 2.2 }),
  form(flat(0x2c2440), 'M24-10C16 2 6 6 2 6L10 12C20 8 26 0 24-10z', { shade: 0, ink: 1.6 }),
  cord('#ffffff', 'M-18-4C-30-12-14-22-24-32', 3.4),
  form(flat(0xffffff), oval(-25, -34, 5), { shade: 0, ink: 1.8 }),
  patch('#d0402f', 'M-29-38C-26-42-22-41-21-37z'),
  line(INK, 'M-30-34L-44-31', 2.6),
  line(INK, 'M-4 12V26', 2.6),
);

/** Two pines that have grown towards each other. */
const gateOfPines: Part = at(
  92,
  908,
  {},
  fade('forest', [0xd4f0dc, 0x8ccab4, 0x4c9488], 'M-48 0V-110C-44-160 44-160 48-110V0z'),
  patch('#5ca490', 'M-48-50C-30-80-14-60 0-84C16-60 30-74 48-54V0H-48z'),
  patch('#a8dcc0', 'M-48-22C-20-40 20-14 48-30V0H-48z'),
  form(bark, 'M-74 4C-60-20-72-60-62-96C-54-140-24-160 6-168L10-156C-18-146-38-128-44-92C-50-60-38-20-34 4z', {
    shade: 0,
    ink: 2.6,
  }),
  line(INK, 'M-58-70C-54-50-58-30-52-14M-50-104C-46-118-36-132-26-140', 1.4, 0.6),
  form(darkBark, 'M74 4C62-16 70-56 62-92C54-134 26-156-8-160L-12-148C18-142 38-124 44-88C50-56 38-20 34 4z', {
    shade: 0,
    ink: 2.6,
  }),
  line(INK, 'M56-66C52-46 56-30 50-14M48-100C44-114 36-126 24-134', 1.4, 0.6),
  tuft(-66, -114, 0.9),
  tuft(66, -110, 0.9),
  tuft(-34, -156),
  tuft(38, -154),
  tuft(2, -178, 1.06),
  crane,
);

/**
 * The arch is one outline, up the outside and back along the inside, so its opening is truly empty
 * and the sea and boat must be painted before it. The view is 2 wider than the opening on each
 * side, and its top, at about -136, lies between the inner curve at -125 and the outer one at
 * -152, so no gap shows. The spilling water comes last, to run over the sill and the feet of the
 * arch.
 */
const gateOfTides: Part = at(
  548,
  890,
  {},
  fade('sea', [0xfff0c0, 0x9ce0e0, 0x3c9cc0], 'M-50 0V-96C-46-150 46-150 50-96V0z'),
  patch('#3c94bc', 'M-50-58C-34-74-20-58-6-66C10-76 26-56 50-66V0H-50z'),
  patch('#6cc4d8', 'M-50-34C-30-48-12-28 6-38C24-48 36-30 50-38V0H-50z'),
  form(flat(0xa84c34), 'M-20-66L-14-56H14L22-66z', { shade: 0, ink: 1.8 }),
  form(flat(0xfff6e0), 'M0-68V-104C14-98 20-84 20-70z', { shade: 0, ink: 1.8 }),
  form(coral, 'M-76 4V-92C-76-172 76-172 76-92V4H48V-88C48-138-48-138-48-88V4z', {
    shade: 'M58 10V-100C56-130 40-150 10-156L80-170V10z',
    shadeOpacity: 0.35,
    folds: 'M-76-56H-48M-76-22H-48M76-56H48M76-22H48M-62-124L-40-108M62-124L40-108M-24-146L-16-126M24-146L16-126',
    ink: 2.6,
  }),
  form(shell, 'M-30-152C-44-172-40-196 0-204C40-196 44-172 30-152C12-144-12-144-30-152z', { shade: 0, ink: 2.6 }),
  line(INK, 'M0-148V-198M-8-148L-22-190M8-148L22-190M-16-148L-36-176M16-148L36-176', 1.4, 0.6),
  form(
    water,
    'M-50-14C-30-26-14-12 4-18C24-26 38-12 50-16C52 4 70 10 62 24C54 36 36 26 26 34C12 44-4 30-18 38C-36 46-50 34-46 22C-70 26-68 4-50-14z',
    { shade: 0, ink: 2.4 },
  ),
  line(INK, 'M-34 4C-20-4-8 8 6 2C18-4 28 4 38 0M-28 22C-16 16-6 26 8 20', 1.4, 0.6),
  line('#ffffff', 'M-44 24C-42 34-32 38-20 34M28 30C38 24 50 30 58 22', 3.4),
);

/**
 * Unlike the other gates, this one has its zero in the middle of the ring, so its foot is 92
 * lower: 776 + 92 = 868, on the rock at 866. The ring is a silver disc of radius 84 under a night
 * disc of 64, and the joints span just those 20. The water inside reaches to 70 on both sides,
 * past the night disc, and counts on `form` to keep `on` within the outline. The plinth follows
 * the discs to cover the lowest part of the ring.
 */
const gateOfTheMoon: Part = at(
  332,
  776,
  {},
  shine('moonlight', 0xfff6c8, 0, -4, 130, 120, 0.55),
  form(silver, oval(0, 0, 84), {
    shade: 'M0 90C60 80 90 40 90-40H110V110z',
    shadeOpacity: 0.35,
    folds:
      'M-84 0H-64M84 0H64M-59-59L-45-45M59-59L45-45M0-84V-64M-59 59L-45 45M59 59L45 45M-78-32L-59-25M78-32L59-25M-32-78L-25-59M32-78L25-59',
    ink: 2.8,
  }),
  form(night, oval(0, 0, 64), {
    shade: 0,
    on: all(
      patch('#fff6d0', oval(8, -10, 34)),
      patch('#e8d0a0', oval(-2, -20, 7) + oval(20, -4, 5) + oval(6, 8, 4)),
      patch('#26346c', 'M-70 34C-50 24-30 40-8 32C16 24 40 40 70 30V70H-70z'),
    ),
  }),
  line('#fff0c0', 'M-14 46H24M-4 54H14', 3, 0.8),
  form(plinth, 'M-50 92L-40 62C-20 74 20 74 40 62L50 92z', { shade: 0, ink: 2.4 }),
  line(INK, 'M-46 80H46', 1.4, 0.6),
);

/**
 * The arrow is drawn upright and turned about zero, close to its nail, so it swings as if still
 * fastened there. Signs are drawn for an upright arrow and turn with it, which is why a turn of
 * 166 leaves the waves nearly upside down. The tilt of the fallen post is added on top: with -7
 * that arrow ends at 159.
 */
const arrow = (x: number, turn: number, colors: Shades, ...sign: readonly Part[]): Part =>
  at(
    x,
    0,
    { turn },
    form(colors, 'M-13 12V-44L0-62L13-44V12z', { shade: 0 }),
    patch('#5c3434', oval(0, 4, 2.6)),
    ...sign,
  );

/** It told the way to all four gates. */
const fallenSignpost: Part = all(
  form(hole, 'M118 1046C116 1036 130 1032 142 1033C156 1030 172 1036 170 1046C166 1056 122 1056 118 1046z', {
    shade: 0,
    ink: 2,
  }),
  patch('#2c1c38', oval(144, 1045, 17, 6.5)),
  line('#5c3c68', 'M172 1042L190 1034L196 1038M116 1044L106 1036M150 1032L156 1020L152 1012', 2.2, 0.8),
  patch('#2c2048', oval(216, 1096, 110, 12), 0.5),
  at(
    220,
    1072,
    { turn: -7 },
    form(trunk, 'M-104-8L108-8L120 0L108 10H-104C-110 4-110-2-104-8z', { shade: 0, ink: 2.6 }),
    line(INK, 'M-80 0H-20M10 2H60', 1.4, 0.6),
    form(stump, 'M-96-14C-116-16-126-4-120 10C-112 20-98 18-92 12z', { shade: 0, ink: 2.4 }),
    arrow(-46, -2, sunYellow, patch('#c4382f', oval(0, -26, 7)), line('#c4382f', 'M0-40v-1M0-13v1', 3)),
    arrow(-6, 20, pineGreen, patch('#1c4c44', 'M0-42L10-26H5L11-14H-11L-5-26H-10z')),
    arrow(34, 166, tideBlue, line('#143c64', 'M-8-34q4-6 8 0t8 0M-8-22q4-6 8 0t8 0', 3.2)),
    arrow(76, 38, moonWhite, patch('#fff6c8', 'M4-40A12 12 0 1 0 8-18A14 14 0 0 1 4-40z')),
  ),
);

/**
 * Iris and pupil sit 3 to the left of the white's middle and the glint 5, so both eyes look left,
 * towards the signpost. Only the white and the iris follow `wide`: 9.4 gives an iris 6 to each
 * side, while the pupil stays at 3. The lashes are drawn by the caller after each eye, because
 * they must cover the upper rim.
 */
const eye = (x: number, wide: number): Part =>
  all(
    patch('#ffffff', oval(x, 4, wide, 9.2)),
    patch('#6c48a0', oval(x - 3, 7, wide * 0.64, 6.6)),
    patch('#1c1218', oval(x - 3, 7, 3, 3.6)),
    patch('#ffffff', oval(x - 5, 4, 2, 2.2)),
  );

/** 温迟迟 came down to see whether the signpost had fallen. It has; her tea is still hot. */
const gatekeeper: Part = at(
  430,
  1102,
  {},
  patch('#2c2048', oval(0, 0, 58, 10), 0.5),
  cord('#7cd0dc', 'M-46-118C-66-190-30-232 14-230C62-226 76-180 52-112C44-84 66-60 78-40', 8),
  form(dress, 'M10-180C44-170 50-120 40-70C36-50 44-40 50-30C30-32 16-50 14-80z', { shade: 0, ink: 2.5 }),
  line(INK, 'M26-150C34-120 28-90 30-66', 1.4, 0.6),
  form(flat(0x5c3c8c), 'M-24-8L-22 4H-2L0-8zM8-8L10 4H30L28-8z', { shade: 0, ink: 2.2 }),
  form(skirt, 'M-20-96C-26-60-44-30-46-8C-30-14-18 0-4-6C12 0 26-14 44-6C42-34 26-60 20-96z', { shade: 0, ink: 2.5 }),
  line(INK, 'M-14-50C-18-36-22-24-24-12M2-50V-12M16-50C20-36 24-26 26-14', 1.4, 0.6),
  form(robe, 'M-22-104C-28-74-42-50-48-26C-36-28-24-24-14-36L0-62L12-32C24-24 36-28 48-24C42-50 28-76 22-104z', {
    shade: 'M14-110L60-20H20L8-60z',
    folds: 'M-20-70C-26-58-32-46-36-34M20-70C26-58 32-46 36-34',
    ink: 2.5,
  }),
  form(sash, 'M-24-76H24L26-64H-26z', { shade: 0, ink: 2.2 }),
  form(robe, 'M-18-104C-34-100-46-88-62-84L-58-58C-40-60-26-66-14-80z', { shade: 0, ink: 2.5 }),
  line(INK, 'M-30-92C-38-84-44-76-48-66', 1.4, 0.6),
  form(skin, 'M-60-80C-70-82-84-82-88-78C-86-70-72-66-60-68z', { shade: 0, ink: 2.2 }),
  form(flat(0xffffff), 'M-98-86H-62C-66-78-94-78-98-86z', { shade: 0, ink: 2 }),
  form(cup, 'M-92-104H-68C-68-92-72-86-80-86C-88-86-92-92-92-104z', { shade: 0, ink: 2.2 }),
  line('#4c94cc', 'M-90-96H-70', 2.4),
  line('#ffffff', 'M-84-112c-5-7 5-10 0-18M-75-112c-5-7 5-10 0-18', 2.6, 0.85),
  form(sleeve, 'M14-102C34-100 46-84 44-64C34-58 22-62 14-74z', { shade: 0, ink: 2.5 }),
  line(INK, 'M24-90C32-84 36-76 36-68', 1.4, 0.6),
  at(
    0,
    -146,
    { scale: 0.74 },
    form(skin, 'M38-6C50-10 56 2 50 14C46 20 42 18 38 14z', { shade: 0, ink: 2.6 }),
    form(skin, 'M-46-16C-52 22-34 50-8 56C24 52 44 26 42-14C36-52-40-52-46-16z', {
      shade: 0,
      on: patch('#b5654a', 'M22-50C34-20 28 40 0 58H70V-50z', 0.25),
      ink: 3,
    }),
    patch('#f090a0', oval(-34, 22, 8, 5), 0.55),
    patch('#f090a0', oval(20, 22, 10, 5), 0.55),
    eye(-26, 9.4),
    line(INK, 'M-37 2C-34-7-19-8-15 1', 4),
    eye(13, 10.5),
    line(INK, 'M0.7 2C4-7 20.8-8 25.3 1', 4),
    line('#5c3888', 'M-40-16C-34-24-26-22-20-18M2-22C10-28 20-26 28-16', 4),
    line(INK, 'M-12 18l-4 7h5', 2.2),
    form(flat(0x8c2a3c), oval(-12, 38, 4.6, 5.4), { shade: 0, ink: 2 }),
    form(
      hair,
      'M-52 4C-62-44-36-66 0-66C42-66 62-36 50 10C44 0 42-14 36-26C18-22 0-30-8-42C-16-28-34-22-42-20C-46-12-50-4-52 4z',
      { shade: 0, ink: 2.9 },
    ),
    line(INK, 'M-8-42C-4-50 0-56 6-60M-30-56C-36-48-40-40-42-30M30-54C38-46 42-38 44-28', 1.4, 0.6),
    form(
      hair,
      'M-24-62C-34-82-20-96 0-96C22-96 34-82 26-62zM-14-94C-20-108-8-118 4-128C8-134 8-140 4-146C18-142 26-128 22-114C20-104 18-98 16-94z',
      { shade: 0, ink: 2.9 },
    ),
    line(INK, 'M-16-78C-4-86 10-86 20-78', 1.4, 0.6),
    form(gold, 'M-26-60L-30-74L-14-68L0-80L14-68L30-74L26-60C10-54-10-54-26-60z', { shade: 0, ink: 2.4 }),
    patch('#4fb0c0', oval(0, -65, 4, 5)),
  ),
);

/** The evening sky over the gates; `fourGates` stands on the lower edge of any screen. */
export const gatesEvening: Part = at(
  40,
  0,
  {},
  fade('sky', [0x262450, 0x3a3470, 0x5c4a8c, 0x8a6aa4, 0xb884a8, 0x8a689c, 0x5c4a86, 0x3e3768], 'M-44 0H684V1400H-44z'),
  patch(
    '#6a559a',
    'M-44 680L0 640C40 600 60 520 96 500C130 540 150 600 210 620C280 560 300 470 344 440C390 500 400 580 470 604C520 560 540 500 580 486C610 520 620 560 640 580L684 622V1400H-44z',
    0.45,
  ),
  patch(
    '#9a76a8',
    'M-44 730L0 700C80 640 120 660 200 690C300 640 380 630 460 680C540 640 600 650 640 670L684 688V1400H-44z',
    0.45,
  ),
  patch(
    '#fff4d0',
    oval(30, 110, 1.6) +
      oval(120, 180, 1.4) +
      oval(200, 96, 1.8) +
      oval(330, 180, 1.5) +
      oval(420, 120, 1.8) +
      oval(560, 96, 1.6) +
      oval(600, 180, 1.4) +
      oval(250, 300, 1.5) +
      oval(20, 360, 1.6) +
      oval(628, 420, 1.5) +
      oval(196, 420, 1.4) +
      oval(260, 660, 1.4),
    0.8,
  ),
);

/** What can be seen of the gates. On a short phone the screen ends 120 above its lower edge. */
export const FOUR_GATES = { left: 0, top: 380, width: 720, height: 878 };

/** A gate for each realm, and one square in front of all of them. */
export const fourGates: Part = at(
  40,
  0,
  {},
  fade(
    'ground',
    [0x8468a2, 0x54447e, 0x2c2752, 0x28244a, 0x28244a],
    'M-44 950L0 930C60 896 150 912 210 890C270 864 370 858 430 880C500 900 590 888 640 916L684 930V1400H-44z',
  ),
  patch('#231f45', 'M-44 1004L0 990C80 960 180 976 260 960C360 940 480 956 640 980L684 990V1400H-44z', 0.35),
  isle(4, 612, 176),
  isle(248, 866, 168),
  isle(0, 908, 184),
  isle(450, 892, 196),
  ways,
  square,
  gateOfDawn,
  cloud(26, 630, 0.46, '#f4dcea', '#c0a0cc'),
  cloud(158, 636, 0.3, '#f4dcea', '#c0a0cc'),
  gateOfPines,
  gateOfTides,
  gateOfTheMoon,
  cloud(420, 896, 0.4, '#dcbcd8', '#a888bc'),
  cloud(10, 934, 0.46, '#c8a8d0', '#8a70ac'),
  cloud(632, 930, 0.4, '#c8a8d0', '#8a70ac'),
  fallenSignpost,
  gatekeeper,
);
