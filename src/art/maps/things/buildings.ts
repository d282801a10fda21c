/*
 * Paints houses, towers, walls and stalls in the colours of a palette. Each function joins SVG
 * fragments drawn around the thing's foot at 0, 0, with negative y upwards, and hands them to
 * `standing`, which makes the picture. The order of joining is the depth, because later fragments
 * cover earlier ones: a shadow or glow comes first, then what stands behind, then the front.
 * Positions given through `iso` are in cells, while the others are pixels fitted to one particular
 * size of building and must move with it.
 */
import type { Drawing } from '#engine';
import { pick } from '../../chance';
import { each, mirrored, oval, wash } from '../../shapes';
import { FLAME, type Palette } from '../palette';
import {
  block,
  darker,
  haze,
  iso,
  lighter,
  line,
  moved,
  onLeftFace,
  onRightFace,
  pole,
  polygon,
  rect,
  shadow,
  solid,
  standing,
  xy,
} from '../pen';
import { Side } from '../sheets';
import { building, eaveLanterns, type House, redLantern, roof } from './house';
import { jar } from './parts';

const THATCH = 0xc9a860;

/**
 * Half the width of a footprint is (a + b) * 64 pixels, and 56 more let the shadow fade out beyond
 * the walls: 0.8 by 0.62 cells give about 91 + 56 = 147. The lanterns come last, in front of the
 * house.
 */
const lived = (palette: Palette, house: House): string =>
  shadow((house.a + house.b) * 64 + 56) + building(palette, house) + eaveLanterns(palette, house);

/** Home: a hole in the roof, a patch of straw, and a basin for the rest. */
export function leakingHall(palette: Palette): Drawing {
  // The hole, the straw and the prop are placed in pixels to suit a hall of 1 by 0.66 cells.
  // Another size or height would leave them beside the roof.
  const hole =
    solid('M-52-142l14-12l20 6l6 16l-16 10l-18-6z', 0x2a2420) + line('M-44-148l-4 18M-30-148l-6 22', palette.wood, 3);
  const straw =
    solid('M4-122l34 16l-14 22l-36-16z', THATCH) +
    line('M10-116l-12 18M20-112l-12 18M30-107l-12 18', darker(THATCH, 0.3), 1.4);
  const prop = pole('M132 14L108-84', palette.wood, 5);
  const basin = moved(
    [-84, 44],
    solid('M-16-8q2 14 16 14t16-14z', palette.wood) + solid(oval(0, -8, 16, 6), palette.water),
  );
  // Put together without `lived`, so this hall has no lanterns under its eaves.
  return standing(
    340,
    210,
    shadow(168) + building(palette, { a: 1, b: 0.66, pillars: palette.wood }) + hole + straw + prop + basin,
  );
}

export function shrine(palette: Palette): Drawing {
  // Painted after the house, so all three stand before it; the smaller scale makes different jars
  // of one drawing.
  const jars =
    moved([-78, 26], jar(palette), 0.8) + moved([-54, 42], jar(palette), 0.6) + moved([70, 30], jar(palette), 0.7);
  return standing(
    260,
    196,
    lived(palette, { a: 0.6, b: 0.48, wall: lighter(palette.lacquer, 0.2), pillars: palette.wood }) + jars,
  );
}

export const pavilion = (palette: Palette): Drawing =>
  standing(
    240,
    210,
    shadow(112) +
      building(palette, { a: 0.5, b: 0.5, height: 88, front: 'open' }) +
      moved([0, -12], block(0.14, 0.14, 18, palette.stone)),
  );

export const tollHouse = (palette: Palette): Drawing =>
  standing(310, 270, lived(palette, { a: 0.8, b: 0.62, storeys: 2, pillars: palette.wood }));

export function paperHouse(palette: Palette, variant: number): Drawing {
  // The variant chooses the colour of the roof, and variant 1 is also mirrored below, so
  // neighbouring houses differ in direction too.
  const house = {
    a: 0.66,
    b: 0.48,
    wall: 0xfffdf6,
    pillars: 0x4a4038,
    base: 5,
    roof: pick([0xf1e4cc, 0xdd8f86, 0x9dbdb6], variant),
  };
  return standing(260, 190, mirrored(lived(palette, house), variant === 1));
}

export const ancestralHall = (palette: Palette): Drawing =>
  standing(410, 310, lived(palette, { a: 1.25, b: 0.8, storeys: 2, base: 18, wall: 0xfffdf6 }));

/**
 * Drawn from the foot of its pole, so the point given to `moved` is where it stands in the ground.
 * The cloth hangs to the left, and the notch in its lower edge leaves two tails.
 */
const pennant = (color: number, { wood, plaster }: Palette): string =>
  pole('M0 0v-140M0-132h-34', wood, 3) +
  solid('M-32-130h26v62l-13-10l-13 10z', color) +
  line(oval(-19, -108, 7), plaster, 2);

export const teaHut = (palette: Palette): Drawing =>
  standing(
    300,
    196,
    lived(palette, { a: 0.72, b: 0.52, roof: THATCH, pillars: palette.wood }) +
      moved([-104, 16], pennant(palette.roof, palette)),
  );

export function noodleStall(palette: Palette): Drawing {
  const steam = line('M0-50q-12-14 0-26t0-26M14-48q-8-12 2-22', 0xffffff, 6, 0.85);
  // The jar's foot is 18 up on a block of 22, a little before the middle of its top, so it seems
  // to stand on it. The steam is joined last and rises in front of both.
  const pot = moved([-84, 50], block(0.2, 0.2, 22, palette.stone) + moved([0, -18], jar(palette), 0.8) + steam);
  return standing(300, 196, lived(palette, { a: 0.72, b: 0.52, wall: lighter(palette.wood, 0.35) }) + pot);
}

export const barracks = (palette: Palette): Drawing =>
  standing(340, 200, shadow(166) + building(palette, { a: 1.1, b: 0.56, wall: palette.stone, pillars: palette.wood }));

/**
 * The spire starts 364 above the ground, which fits four storeys on a base of 20. With other
 * storeys it must move, and the picture's height of 440 with it, as the spire's tip is at 414.
 */
export const pagoda = (palette: Palette): Drawing =>
  standing(
    250,
    440,
    lived(palette, { a: 0.54, b: 0.54, storeys: 4, base: 20 }) + pole('M0-364v-50m-9 30h18m-15-12h12', palette.gold, 3),
  );

export function bellTower(palette: Palette): Drawing {
  // Painted over the finished building, which looks right because the front is open and the bell
  // hangs in the gap.
  const bell = solid('M-24-52q6-8 6-30q0-20 18-20t18 20q0 22 6 30q-24 10-48 0z', darker(palette.gold, 0.2));
  return standing(
    260,
    240,
    shadow(124) + building(palette, { a: 0.56, b: 0.56, height: 100, base: 26, front: 'open' }) + moved([-6, 16], bell),
  );
}

/** Windows all round; a ladder is how one gets in. */
export function doorlessTemple(palette: Palette): Drawing {
  // The type is written out because `front` would otherwise widen to a string, which `House` does
  // not take.
  const house: House = { a: 1.35, b: 0.9, storeys: 2, height: 88, base: 24, front: 'windows', wall: 0xd9a04f };
  // Two rails, then five rungs that follow their slant: each starts 4 further right and 19 higher
  // than the last. The first runs from -69, 38 to -50, 47, and the fifth starts at -53, -38.
  const ladder = pole(
    `M-72 52L-52-50M-52 62L-34-42${each(5, index => `M${-69 + index * 4} ${38 - index * 19}l19 9`)}`,
    palette.wood,
    3,
  );
  return standing(450, 350, lived(palette, house) + ladder);
}

export const library = (palette: Palette): Drawing =>
  standing(400, 390, lived(palette, { a: 1.1, b: 0.85, storeys: 3, base: 16, pillars: palette.wood }));

/** All that shows of a wing of the library. */
export function sunkenRoof(palette: Palette): Drawing {
  // Kept outside the rotated group below, so the water stays level while the roof tilts.
  const rings =
    line(oval(0, 6, 130, 56), lighter(palette.water, 0.5), 2, 0.5) +
    wash(oval(0, 6, 112, 48), darker(palette.water, 0.4), 0.5);
  return standing(
    300,
    160,
    `${rings}<g transform="rotate(-6)">${building(palette, { a: 0.72, b: 0.52, height: 36, base: 0, front: 'windows' })}</g>`,
  );
}

export const pawnshop = (palette: Palette): Drawing =>
  standing(
    330,
    280,
    lived(palette, { a: 0.85, b: 0.62, storeys: 2, wall: lighter(palette.gold, 0.5) }) +
      moved([-118, 20], pennant(palette.lacquer, palette)),
  );

/**
 * Shared by the wall and what crowns it, which starts at this height.
 */
const WALL_HEIGHT = 62;

/** A cell's length of wall, along the direction in which it goes on. */
export function wall(palette: Palette, sides: number): Drawing {
  const { stone, rock } = palette;
  const color = palette.isNight ? palette.lacquer : darker(stone, 0.16);
  // Each row is a joint across the whole face, 64 pixels for one cell, and two upright joints. Odd
  // rows shift these by 16: row 0 has them at 12 and 40, row 1 at 28 and 56.
  const bricks = each(3, row => `M0 ${-15 - row * 15}h64M${12 + (row % 2) * 16} ${-row * 15}v-15m28 0v15`);
  // By night a small roof of two stacked blocks, by day two merlons near the front edge.
  const top = palette.isNight
    ? block(0.5, 0.3, 9, palette.roof, WALL_HEIGHT) + block(0.5, 0.08, 7, palette.roof, WALL_HEIGHT + 9)
    : [-0.25, 0.25].map(a => moved(iso(a, 0.16), block(0.13, 0.07, 15, color, WALL_HEIGHT))).join('');
  const piece =
    block(0.5, 0.23, WALL_HEIGHT, color) +
    onLeftFace(iso(-0.5, 0.23), line(bricks, darker(rock, 0.3), 1.1, 0.45)) +
    top;
  // The piece is drawn running from upper left to lower right and mirrored if no neighbour lies
  // that way. Sides 10 (upper right and lower left) give 10 & 5 = 0 and are mirrored, as is a lone
  // piece with 0. A corner such as 3 keeps the drawn direction.
  return standing(128, 112, mirrored(piece, (sides & (Side.UP_LEFT | Side.DOWN_RIGHT)) === 0));
}

/** It stands across a road that runs up to the right. */
export function gateTower(palette: Palette): Drawing {
  const color = darker(palette.stone, 0.16);
  const pier = (a: number) => moved(iso(a, 0), block(0.2, 0.34, 132, color));
  // Hung on the front face of the beam at 134, so its 18 pixels fit between the beam's edges at
  // 130 and 158.
  const board = onLeftFace(
    iso(-0.3, 0.36, 134),
    solid(rect(0, -20, 38, 18), palette.lacquer) + line('M8-11h6m4 0h4m4 0h5', palette.gold, 4),
  );
  // Lifted by 158, the top of the beam: 130 to its lower edge plus its own 28.
  const tower = moved([0, -158], building(palette, { a: 0.62, b: 0.26, height: 46, base: 0, front: 'windows' }));
  // The beam starts at 130 although the piers are 132 high; the overlap leaves no gap between
  // them. The pier at the upper left is painted before the nearer one.
  return standing(250, 290, pier(-0.66) + pier(0.66) + block(0.9, 0.36, 28, color, 130) + board + tower);
}

export function beacon(palette: Palette): Drawing {
  const color = darker(palette.stone, 0.16);
  // Listed from back to front. They stand at 196, the top of the upper block, which is 70 + 126.
  const merlons = [
    [-0.32, -0.32],
    [0.32, -0.32],
    [-0.32, 0.32],
    [0.32, 0.32],
  ].map(([a, b]) => moved(iso(a, b), block(0.12, 0.12, 20, color, 196)));
  const door = onLeftFace(iso(-0.18, 0.6), solid('M0 0v-34q12-18 24 0V0z', 0x2a2420));
  const slit = onRightFace(iso(0.46, 0.06, 110), solid(rect(0, -30, 8, 30), 0x2a2420));
  const logs = pole('M-18-200l30-26M18-200l-28-28M0-196v-36', palette.wood, 5);
  // The logs go between the third and the fourth merlon, so the nearest one covers their feet. The
  // slit has to follow the upper block, which would otherwise paint over it.
  return standing(
    210,
    260,
    shadow(102) +
      block(0.6, 0.6, 70, color) +
      door +
      block(0.46, 0.46, 126, color, 70) +
      slit +
      merlons.slice(0, 3).join('') +
      logs +
      merlons[3],
  );
}

export function tent({ plaster, lacquer, wood }: Palette, variant: number): Drawing {
  // Both ends of the ridge, 92 high, which runs from the front at the lower left to the back at
  // the upper right.
  const [peak, rear] = [iso(0, 0.6, 92), iso(0, -0.6, 92)];
  // The slope on the far side is hidden by the front and is not drawn. The coloured band lies on
  // the visible slope: at 0.5 of the 0.62 cells from the ridge to the hem, the cloth is 92 * 0.12
  // / 0.62, or about 18, above the ground.
  const cloth =
    solid(polygon(iso(0.62, 0.6), iso(0.62, -0.6), rear, peak), darker(plaster, 0.16)) +
    solid(polygon(iso(-0.62, 0.6), iso(0.62, 0.6), peak), plaster) +
    solid(polygon(iso(-0.2, 0.6), iso(0.2, 0.6), iso(0, 0.6, 62)), darker(wood, 0.5)) +
    line(`M${xy(iso(0.5, 0.6, 18))}L${xy(iso(0.5, -0.6, 18))}`, lacquer, 6) +
    pole(`M${xy(rear)}L${xy(peak)}v-26`, wood, 3) +
    moved(peak, solid('M0-28l26 8l-26 9z', lacquer));
  return standing(210, 130, shadow(102) + mirrored(cloth, variant === 1));
}

export function stall(palette: Palette, variant: number): Drawing {
  const { wood, plaster, gold } = palette;
  const color = pick([palette.lacquer, 0x3f7f9c, 0x5f9a62], variant);
  // One strip of the awning, 0.24 cells wide; six of them reach from -0.72 to 0.72. It falls from
  // 122 at the back to 100 at the front, where its edge sags by 12, three quarters of the 16 given
  // to both control points.
  const stripe = (index: number) => {
    const [from, to] = [-0.72 + index * 0.24, -0.48 + index * 0.24];
    const [start, end] = [iso(from, 0.52, 100), iso(to, 0.52, 100)];
    return solid(
      `M${xy(iso(from, -0.45, 122))}L${xy(start)}C${xy([start[0], start[1] + 16])} ${xy([end[0], end[1] + 16])} ${xy(end)}L${xy(iso(to, -0.45, 122))}z`,
      index % 2 ? plaster : color,
      1.2,
    );
  };
  // A single path of four uprights. The awning is painted later and hides their upper ends.
  const posts = [
    [-0.62, -0.36],
    [0.62, -0.36],
    [-0.62, 0.42],
    [0.62, 0.42],
  ]
    .map(([a, b]) => `M${xy(iso(a, b))}v-104`)
    .join('');
  // The height of 32 is the top of the counter, so a change to the counter must be made here too.
  // Jars alternate with round goods, whose colour follows the variant.
  const wares = each(4, index =>
    moved(
      iso(-0.42 + index * 0.28, 0.24, 32),
      index % 2 ? jar(palette) : solid(oval(0, -12, 20, 16), pick([gold, 0xe58b6f], variant), 3),
      0.42,
    ),
  );
  const drawing =
    pole(posts, wood, 3.4) +
    moved(iso(0, 0.2), block(0.58, 0.22, 32, wood)) +
    wares +
    each(6, stripe) +
    redLantern(iso(0.72, -0.3, 88), palette);
  // The shadow stays outside the mirroring, being the same on both sides.
  return standing(210, 172, shadow(100) + mirrored(drawing, variant === 1));
}

/** Like anybody's back door, but for the light behind it. */
export function smallGate(palette: Palette): Drawing {
  const { wood, plaster, roof: tiles, gold } = palette;
  // Leaves of 30 and 26 pixels with a lit gap of 8 between them fill 64, the width of one cell on
  // the face that carries them.
  const leaves =
    solid(rect(0, -104, 30, 104), lighter(wood, 0.2)) +
    wash(rect(30, -104, 8, 104), lighter(FLAME, 0.7)) +
    solid(rect(38, -104, 26, 104), lighter(wood, 0.1)) +
    line(`${oval(23, -50, 3.4)}${oval(45, -50, 3.4)}M10 0v-104M54 0v-104`, darker(wood, 0.4), 1.4);
  // A length of wall with its own tiles, centred at `a`. The two at -0.9 and 0.9 end at -0.54 and
  // 0.54, just beside the door frame, which spans -0.5 to 0.5.
  const wing = (a: number) => moved(iso(a, 0), block(0.36, 0.08, 66, plaster) + block(0.38, 0.14, 7, tiles, 66));
  // The light is laid down first, so everything stands dark against it. The farther wing, the door
  // and the nearer wing follow in order of depth, and the roof covers the tops.
  return standing(
    380,
    300,
    haze('beyond', oval(14, -110, 176, 186), 0xfff3cf, 1) +
      wing(-0.9) +
      onLeftFace(iso(-0.5, 0.05), leaves + pole('M0 0v-110h64V0', wood, 6)) +
      wing(0.9) +
      roof(0.78, 0.34, 112, tiles, gold, 36),
  );
}
