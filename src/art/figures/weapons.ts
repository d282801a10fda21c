/*
 * Holds the drawings of all weapons as SVG markup, together with the manner in which each is used.
 * A weapon is a pair of glyph and material: the glyph picks a ready drawing, or an embossed emblem
 * if there is none, and the material only colours it. The drawings are built once from a few
 * shared strokes and name their main fill by the id arm; weaponSvg puts the gradient of that id in
 * front of them. Later markup paints over earlier, so the order in which strokes are joined
 * decides what covers what.
 */
import { emboss, materials } from '../emboss';
import type { GlyphName } from '../glyphs';
import type { Weapon } from '../people/traits';
import { onBothSides } from '../shapes';
import { linear } from '../svg';
import { type Box, inked, line } from './rig';

/** How a weapon is used. */
export type Manner = 'cut' | 'stab' | 'club' | 'shoot' | 'cast';

/** Upright, with the hand at (0, 0). */
interface Arm {
  /**
   * Decides the weapon's tilt at rest in personRig, so a new manner needs an entry in the tilts
   * there too.
   */
  readonly manner: Manner;
  /**
   * Not complete by itself: shapes made with own refer to a gradient that only weaponSvg adds.
   */
  readonly svg: string;
}

/**
 * One frame for every weapon, from -56 to 68 across and from -160 to 72 down, measured from the
 * grip. The spearhead's tip at -156 and the lantern's glow, which reaches x -56, leave little or
 * no room, so a larger drawing needs a larger box.
 */
export const WEAPON_BOX: Box = [-56, -160, 124, 232];

/**
 * For the parts that show the weapon's material; gold, red and the wood of a shaft stay the same
 * whatever it is made of.
 */
const own = (d: string) => inked('url(#arm)', d, 1.3);
const gold = (d: string) => inked('url(#metal)', d, 1.1);
const red = (d: string) => inked('#c23a2b', d, 1);
const gleam = (d: string) => line('#fff', d, 1.3, 0.75);
/**
 * The metal cap reaches 2 below the given bottom: shaft(-114, 66) has wood from -114 to 66 and a
 * cap from 59 to 68.
 */
const shaft = (top: number, bottom: number) =>
  inked('#6b3524', `M-3 ${top}h6V${bottom}h-6z`, 1.2) + gold(`M-4 ${bottom - 7}h8v9h-8z`);
/**
 * Hangs from y down to y + 26. The zigzag's steps add up to 20 across and 0 down, so it runs from
 * x -10 to x 10 and the right side can mirror the left.
 */
const tuft = (y: number) =>
  red(`M-4 ${y}C-14 ${y + 8}-12 ${y + 18}-10 ${y + 24}l5-6 5 8 5-8 5 6C12 ${y + 18} 14 ${y + 8} 4 ${y}z`);
/**
 * Goes after the blade, because its guard has to cover the blade's flat foot at y -12.
 */
const hilt =
  line('#c23a2b', 'M0 18q8 8 5 16', 1.6) +
  red('M5 32l-4 16h9z') +
  shaft(-10, 17) +
  gold('M-14-16Q0-8 14-16l-3 8Q0-3-11-8z');
/**
 * Its foot at -112 laps 2 over a shaft that begins at -114, so the two join without a gap. Move
 * one and the other has to follow.
 */
const spearhead = own('M0-156L8-128 3-112h-6L-8-128z') + gleam('M0-148v32');

/**
 * The length counts from the grip to the tip. With 112 the tip is at -112, the edges begin to
 * narrow at -98 and the gleam ends at -104. It has to be more than 26, or the narrowing would
 * start below the blade's foot at -12.
 */
const straight = (length: number, manner: Manner): Arm => ({
  manner,
  svg: own(`M-6-12V${14 - length}L0 ${-length}L6 ${14 - length}V-12z`) + gleam(`M0-16V${8 - length}`) + hilt,
});

const saber: Arm = {
  manner: 'cut',
  svg: own('M-6-12C-12-50-20-84 10-116C8-100 12-96 14-92C4-70 5-40 5-12z') + gleam('M-4-20C-9-54-13-82 4-106') + hilt,
};

/**
 * Glyphs without an entry fall through to the treasure in armOf. Edges and heads that have a side
 * mostly point to negative x, the way the figure looks. Most shafts come first so that heads cover
 * their ends, but the flag's comes after the cloth to lie over it.
 */
const arms: Partial<Record<GlyphName, Arm>> = {
  jian: straight(112, 'cut'),
  longSword: straight(126, 'cut'),
  spiritSword: straight(112, 'cut'),
  dagger: straight(64, 'stab'),
  sabers: saber,
  broadsword: saber,
  halberd: {
    manner: 'stab',
    svg:
      shaft(-114, 66) +
      own('M-2-112h-12v-8h-4v26h4v-8h12zM-16-136C-40-122-40-92-16-78C-26-96-26-118-16-136z') +
      spearhead +
      tuft(-96),
  },
  trident: {
    manner: 'stab',
    svg:
      shaft(-114, 66) + onBothSides(own('M0-104C-24-104-24-124-20-146C-14-128-16-114 0-113z')) + spearhead + tuft(-102),
  },
  glaive: {
    manner: 'cut',
    svg:
      shaft(-84, 66) +
      own('M-4-82C-26-100-24-134 6-156C2-140 8-132 14-126L6-120 5-82z') +
      gleam('M-8-92C-19-108-16-128-2-144') +
      tuft(-82),
  },
  scythe: {
    manner: 'cut',
    svg:
      shaft(-122, 50) +
      own('M4-124C-20-136-48-120-54-84C-38-106-18-110 4-108z') +
      gleam('M-6-122C-24-124-40-114-47-98'),
  },
  axe: {
    manner: 'club',
    svg:
      shaft(-104, 30) +
      own('M4-92C-14-90-24-98-30-110C-52-92-52-58-30-42C-24-56-14-66 4-64L20-78z') +
      gleam('M-32-102C-46-88-46-64-32-50') +
      gold('M-6-96h12v36H-6z'),
  },
  mace: {
    manner: 'club',
    svg:
      shaft(-50, 24) +
      onBothSides(own('M-10-54l-12-6 11-6-12-8 12-6-12-8 12-5-8-11 14 2z')) +
      own('M-9-46L-13-98Q0-116 13-98L9-46z') +
      gleam('M-5-56l-2-40') +
      gold('M-11-50h22v7h-22z'),
  },
  hammer: {
    manner: 'club',
    svg:
      shaft(-56, 22) +
      own('M0-94a22 21 0 1 0 .1 0z') +
      line('#1f1c1b', 'M0-94q-18 21 0 42q18-21 0-42', 1, 0.5) +
      gleam('M-15-76q2-9 8-13') +
      gold('M-7-55h14v7H-7zM-5-99h10v6H-5z'),
  },
  pole: { manner: 'stab', svg: shaft(-120, 66) + own('M-5-128h10v30H-5zM-5 42h10v26H-5z') + gleam('M-1-124v22') },
  staff: {
    manner: 'club',
    svg:
      own(
        'M-3 64C-6 10 2-40-4-84C-28-92-26-128 0-128C22-126 22-100 4-100C-4-102-4-112 4-112C6-120-14-120-12-104C-10-94 4-94 5-84C9-40 2 10 4 64z',
      ) +
      line('#c23a2b', 'M-4-80h9q10 8 8 22', 2) +
      gold('M13-60a4 4 0 1 0 .1 0zM13-53a6.5 6.5 0 1 0 .1 0z'),
  },
  brush: {
    manner: 'cast',
    svg:
      own('M-4-66h8V30h-8z') +
      inked('#f7f2e4', 'M-7-72C-18-92-4-104 3-124C6-104 18-92 7-72z', 1.2) +
      inked('#1b1d24', 'M-8-97C-5-106 0-114 3-124C5-112 9-104 10-94l-5-4-3 5-4-6z', 1) +
      gold('M-8-74h16l-3 11H-5z'),
  },
  bow: {
    manner: 'shoot',
    svg:
      line('#f4ecd8', 'M22-72V64', 1.2) +
      own('M26-80C18-56-14-56-6-12V6C-14 48 18 48 26 72C22 42-4 46 2 6V-12C-4-54 22-50 26-80z') +
      gold('M-7-13H3V8H-7z'),
  },
  flag: {
    manner: 'stab',
    svg:
      own('M-2-122C-20-128-34-112-54-112L-46-102-52-92-42-86-46-74-34-72-34-60C-22-62-12-52-2-54z') +
      gold('M-20-102a11 11 0 1 0 .1 0z') +
      shaft(-124, 66) +
      gold('M0-148l6 16-6 9-6-9z'),
  },
  flute: {
    manner: 'cast',
    svg: own('M-3.5-72h7V20h-7z') + line('#1f1c1b', 'M0-60v1M0-50v1M0-40v1M0-30v1', 2.6) + tuft(18),
  },
  fan: {
    manner: 'cast',
    svg:
      own('M0 2L-46-40Q-30-64 0-64T46-40z') +
      inked('#fbf6e6', 'M-17-14L-40-38Q-26-57 0-57T40-38L17-14Q0-30-17-14z', 0.8) +
      line('#4a5a5a', 'M-28-36q8-14 14-4q8-18 16-4q8-6 20 4', 2, 0.7) +
      line('#1f1c1b', 'M0 2L-28-56M0 2L-10-63M0 2L10-63M0 2L28-56', 0.7, 0.4) +
      tuft(4),
  },
  umbrella: {
    manner: 'cast',
    svg:
      shaft(-132, 16) +
      own('M0-132C-22-128-44-114-54-98Q-27-90 0-90T54-98C44-114 22-128 0-132z') +
      gleam('M0-131L-32-94M0-131L-11-91M0-131L11-91M0-131L32-94'),
  },
  lantern: {
    manner: 'cast',
    svg:
      line('#4a2a1c', 'M4 14C-2-30-8-70-32-72v14', 3.4) +
      '<circle cx="-32" cy="-36" r="24" fill="#ffd873" opacity=".4"/>' +
      inked('#ffe9a6', 'M-40-54C-56-46-56-26-40-18h16C-8-26-8-46-24-54z', 1.2) +
      line('#d9782a', 'M-36-54q-9 18 0 36M-28-54q9 18 0 36', 1) +
      red('M-41-59h18v5h-18zM-41-18h18v5h-18zM-32-13l-4 18h8z'),
  },
};

/** Anything else hovers over the open hand. */
const treasure = ([glyph, material]: Weapon): Arm => ({
  manner: 'cast',
  svg: `<g transform="translate(-36 -62) scale(.58)">${emboss(glyph, materials[material], 'w', 5)}</g>`,
});

/**
 * Entries of the table are shared objects, while a treasure is embossed anew on each call, and
 * personRig asks twice for a weapon: once for its manner and once through weaponSvg.
 */
export const armOf = (weapon: Weapon): Arm => arms[weapon[0]] ?? treasure(weapon);

export function weaponSvg(weapon: Weapon): string {
  const { light, base, deep } = materials[weapon[1]];
  // The id is the same for every weapon, so two of different materials in one SVG document would
  // compete for it.
  return `<defs>${linear('arm', [light, base, deep], 'x2="1" y2=".3"')}</defs>${armOf(weapon).svg}`;
}
