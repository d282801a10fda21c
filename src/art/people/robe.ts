/*
 * Builds the clothes of a portrait as strings of SVG, with shape and colour kept apart. The shapes
 * are fixed strings, made when the module loads, which `dressed` joins by camp. The colours are a
 * `Cloth` pair, as listed by `wardrobe`, and reach the drawing through `clothDefs`. The shapes
 * refer to its gradients by id, so a picture with `dressed` needs `clothDefs` too, and also
 * gradients named `metal` and `gem`, which `clothDefs` doesn't define.
 */
import { ECampType } from '#enums';
import { onBothSides } from '../shapes';
import { css, linear, mix, path } from '../svg';
import { type Shades, shades } from '../theme';

/** Robe and trim. */
export type Cloth = readonly [robe: Shades, trim: Shades];

const white = shades(0xfffdf6, 0xe6e3d6, 0xaaa797);
const jade = shades(0xcfe6da, 0x78ab97, 0x2f5f54);
const teal = shades(0x7fb6b8, 0x3a7479, 0x173f46);
const sky = shades(0xd9ecf4, 0x82b2cc, 0x33627f);
const indigo = shades(0x7c93bd, 0x3f5688, 0x1c2a50);
const plum = shades(0xd8b9dc, 0x9268a4, 0x4a2c60);
const rose = shades(0xfadcd8, 0xdf9a98, 0x9c4a52);
const red = shades(0xe58b6f, 0xb8432f, 0x6e1d16);
const ochre = shades(0xf8dc9c, 0xd59a45, 0x86541c);
const gold = shades(0xfff0b8, 0xd9a63f, 0x85591a);
const ink = shades(0x6a6f78, 0x343840, 0x17191e);
const brown = shades(0xc9a27c, 0x84593a, 0x45291a);

/**
 * The order within a pair counts: `[gold, red]` is a gold robe with red trim, `[red, gold]` the
 * reverse. NONE has three pairs and the other camps four, so an index must be drawn from the
 * length of the list at hand.
 */
const wardrobes: Record<number, readonly Cloth[]> = {
  [ECampType.NONE]: [
    [ink, red],
    [plum, ink],
    [brown, gold],
  ],
  [ECampType.WARRIOR]: [
    [red, ink],
    [ink, gold],
    [indigo, red],
    [brown, red],
  ],
  [ECampType.ZEN]: [
    [ochre, red],
    [white, ochre],
    [brown, gold],
    [red, gold],
  ],
  [ECampType.TAOISM]: [
    [white, indigo],
    [teal, white],
    [ink, white],
    [sky, ink],
  ],
  [ECampType.CONFUCIANIST]: [
    [jade, white],
    [sky, white],
    [white, jade],
    [indigo, sky],
  ],
  [ECampType.FAIRY]: [
    [white, rose],
    [rose, white],
    [sky, gold],
    [plum, white],
  ],
  [ECampType.EMPEROR]: [
    [gold, red],
    [red, gold],
    [ink, gold],
    [plum, gold],
  ],
};

/**
 * A number without a list of its own gets the list of NONE, so the result is never undefined or
 * empty.
 */
export const wardrobe = (camp: number): readonly Cloth[] => wardrobes[camp] ?? wardrobes[ECampType.NONE];

const gradient = (id: string, { light, base, deep }: Shades): string =>
  linear(id, [mix(base, light, 0.55), base, mix(base, deep, 0.75)]);

/**
 * The ids are fixed and hold for a whole SVG document, so two people in different cloth can't
 * share one document without sharing gradients.
 */
export const clothDefs = ([robe, trim]: Cloth): string => gradient('robe', robe) + gradient('trim', trim);

const robeFill = 'fill="url(#robe)" stroke="#1f1c1b"';
const trimFill = 'fill="url(#trim)" stroke="#1f1c1b" stroke-width=".9"';
const goldFill = 'fill="url(#metal)" stroke="#5d3f16" stroke-width=".9"';
/**
 * SVG fills even an open path, in black by default, hence the `none` on lines like these.
 */
const seam = 'fill="none" stroke="#e2b458" stroke-width="1.3"';

const fold = 'fill="none" stroke="#1f1c1b" stroke-opacity=".45"';
const shine = 'fill="none" stroke="#fff" stroke-opacity=".2" stroke-width="2.2"';

/**
 * The outline mirrors itself about x = 101: 38 and 164, 48 and 154, 66 and 136 each add up to 202.
 * `mirrored` relies on this middle.
 */
const torso =
  path(
    'M84 167C66 174 48 177 38 194C50 230 64 256 66 282C64 312 56 346 48 380H154C146 346 138 312 136 282C138 256 152 230 164 194C154 177 136 174 118 167L101 186z',
    robeFill,
  ) + path('M72 300C70 330 64 356 60 380M130 300C132 330 138 356 142 380M84 304C84 332 82 356 80 380', fold);

/** A wide sleeve that hangs open. */
const sleeve =
  path('M44 188C31 194 25 212 21 238C14 286 2 332-8 380H50C58 330 66 282 68 236C66 208 56 192 44 188z', robeFill) +
  path('M58 226C56 270 46 326 34 380M40 250C34 296 24 338 12 380', fold) +
  path('M34 208C28 232 22 268 14 306', shine);

/**
 * Painted as the layers lie: white undercollar, short lapel, then the long one that crosses it,
 * with its seam. The long one runs down into the band of the belt.
 */
const collar =
  path('M85 166L101 184 118 166 113 161 101 172 90 161z', 'fill="#fffdf6" stroke="#6b6a60" stroke-width=".8"') +
  path('M82 167C87 186 94 204 102 220L110 206C100 196 90 184 72 171z', trimFill) +
  path('M120 167C114 198 100 232 74 286L60 280C84 232 100 204 106 178z', trimFill) +
  path('M116 172C110 200 96 232 69 283', seam);

/**
 * The hanging ends come first, so that the band covers their tops at y = 290.
 */
const belt =
  path('M92 290L86 380H98L101 300 106 380H118L110 290z', trimFill) +
  path('M65 274C86 284 116 284 137 274V296C116 306 86 306 65 296z', trimFill) +
  path('M65 279C86 289 116 289 137 279M65 291C86 301 116 301 137 291', seam) +
  path('M94 282h14v18H94z', goldFill) +
  path('M118 298v22', 'stroke="#e2b458" stroke-width="1.6"') +
  '<circle cx="118" cy="326" r="7" fill="url(#gem)" stroke="#1f1c1b" stroke-width=".8"/><circle cx="118" cy="326" r="2.2" fill="#3a2c22"/>' +
  path('M118 333l-4 20M118 333v21M118 333l4 20', 'stroke="#b8432f" stroke-width="1.6"');

/** A collar of cloud shapes that lies over both shoulders. */
const yoke =
  'M101 188C84 184 74 178 68 172C52 176 38 184 32 200C42 210 56 210 64 203C70 214 86 218 101 211C116 218 132 214 138 203C146 210 160 210 170 200C164 184 150 176 134 172C128 178 118 184 101 188z';

const shoulder =
  path('M66 176C44 172 26 186 22 212C36 224 56 222 68 211z', goldFill) +
  path('M65 189C48 186 34 194 26 206M66 200C52 197 38 203 30 214', 'fill="none" stroke="#6f4a16"');

/**
 * 202 is twice the middle of the body, so x lands at 202 - x: the shoulder piece from 22 to 68
 * returns at 134 to 180. The narrower figure in `dressed` keeps that middle, as 101 * 0.9 + 10.1
 * is 101 again.
 */
const mirrored = (drawing: string): string => onBothSides(drawing, 202);

/** What each camp wears over the robe. */
const overlays: Record<number, string> = {
  [ECampType.WARRIOR]:
    path('M76 210C92 216 110 216 126 210L128 262C112 272 90 272 74 262z', goldFill) +
    path(
      'M76 226C92 232 110 232 127 226M75 244C92 250 110 250 127 244M90 214v54M112 214v54',
      'stroke="#6f4a16" fill="none"',
    ) +
    mirrored(shoulder),
  [ECampType.ZEN]:
    path(
      'M118 167C136 173 154 177 164 194C160 212 154 232 150 250C122 262 92 284 62 296L58 276C80 240 104 204 118 167z',
      'fill="url(#trim)" stroke="#1f1c1b"',
    ) +
    path('M140 176C118 214 92 252 66 288M158 190C140 222 118 246 92 272M84 240L108 262M100 212L136 240', seam) +
    path(
      'M78 174C70 206 84 232 102 236C122 232 134 206 124 174',
      'fill="none" stroke="#6e3b1c" stroke-width="7" stroke-linecap="round" stroke-dasharray="0 8.5"',
    ),
  [ECampType.TAOISM]: `<g transform="translate(130 226) scale(.8)" stroke="#1f1c1b" stroke-width=".8"><circle r="13" fill="#fffdf6"/>${path('M0-13a13 13 0 0 1 0 26a6.5 6.5 0 0 1 0-13a6.5 6.5 0 0 0 0-13z', 'fill="#23262d"')}</g>`,
  [ECampType.CONFUCIANIST]: mirrored(
    path('M62 175C58 208 62 244 66 276', 'fill="none" stroke="#fffdf6" stroke-opacity=".6" stroke-width="4"'),
  ),
  [ECampType.FAIRY]: mirrored(
    path(
      'M62 172C34 178 26 210 36 242C46 280 34 316-6 330C30 334 58 306 56 268C54 236 46 208 66 190z',
      'fill="url(#trim)" stroke="#3b2c33" stroke-width=".7" fill-opacity=".92"',
    ),
  ),
  [ECampType.EMPEROR]:
    path(yoke, 'fill="url(#trim)" stroke="#1f1c1b"') +
    path('M40 199C50 202 58 198 64 192C72 205 88 208 101 201C114 208 130 205 138 192C144 198 152 202 162 199', seam) +
    `<circle cx="101" cy="206" r="6" ${goldFill}/>`,
};

/**
 * Later parts cover earlier ones, so the overlay comes last. NONE has no overlay, and without `??
 * ''` the word "undefined" would end up in the markup.
 */
const robe = (camp: number): string => torso + mirrored(sleeve) + collar + belt + (overlays[camp] ?? '');

/** From the shoulders to the hands; a head picture shows only the upper part. */
export const dressed = (camp: number, woman: boolean): string =>
  woman ? `<g transform="translate(10.1) scale(.9 1)">${robe(camp)}</g>` : robe(camp);

/**
 * Its tip at 101, 186 meets the notch in the neckline of the torso. It isn't part of `dressed`, so
 * the picture has to place it.
 */
export const neck =
  path(
    'M87 138C88 156 88 162 82 168L101 186 119 168C113 162 113 154 114 136z',
    'fill="#efcbb0" stroke="#8a5a48" stroke-width=".9"',
  ) + path('M87 146C93 158 108 156 114 142V153C107 163 94 165 88 157z', `fill="${css(0xb9785a)}" opacity=".35"`);
