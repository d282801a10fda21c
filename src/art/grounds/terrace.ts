/*
 * Draws a round stone terrace among clouds as SVG text, coloured by a mood and arranged by a seed.
 * One disc gives the centre, radius and slant; the floor is drawn from it, and the balustrade
 * posts are worked out from it once, at load. The flags stand on those same posts, so moving the
 * disc carries them along. In view the order of the joined strings is the depth, from the far
 * distance to the clouds below the terrace.
 */
import { distance } from '../scenes/distance';
import { hall } from '../scenes/halls';
import { isle } from '../scenes/isle';
import { cloud, cranes, pine } from '../scenes/life';
import { mist } from '../scenes/mist';
import { type MoodName, moods } from '../scenes/moods';
import { at, each } from '../shapes';
import { css, linear, mix, path, radial } from '../svg';
import type { Shades } from '../theme';
import { type Ground, type Mover, SHEET } from './Ground';
import { azure, crimson, flag, standards } from './parts';

const { width, height, middle } = SHEET;
const horizon = 590;

/** The round terrace, seen from above at a slant. */
const disc = { x: middle[0], y: middle[1] + 45, radius: 470, slant: 0.78 } as const;

const round = Math.round;
/**
 * Gives an offset from the centre of the disc, not a place on the sheet. 0 degrees points right
 * and 90 down, since y grows downward. For 212 degrees at radius 462 it is -392, -191 with the
 * default slant. Pass a slant of 1 inside a group that is already scaled, or the squash is applied
 * twice.
 */
const turned = (degrees: number, radius: number, slant: number = disc.slant) => {
  const angle = (degrees * Math.PI) / 180;
  return [round(Math.cos(angle) * radius), round(Math.sin(angle) * radius * slant)] as const;
};

/** The eight trigrams, from the bottom line up: 1 is whole, 0 is broken. */
const trigrams = ['111', '110', '101', '100', '011', '010', '001', '000'];

/**
 * A broken bar is 17 + 10 + 17, as long as a whole one of 44. The shift of 266 puts the sign
 * halfway between the rings at 220 and 312, and the rotation then carries it round: index 2 lands
 * at the right.
 */
const trigram = (lines: string, index: number): string => {
  const bars = [...lines].map((line, row) => `M-22 ${row * 11 - 11}${line === '1' ? 'h44' : 'h17m10 0h17'}`);
  return path(bars.join(''), `transform="rotate(${index * 45}) translate(0 -266)"`);
};

/** Slabs between two rings. */
const joints = (count: number, inner: number, outer: number): string =>
  each(count, index => {
    // The outer ring starts half a step on. Its 28 seams then miss the 20 of the ring inside;
    // without the shift they would meet at 0, 90, 180 and 270 degrees.
    const turn = ((index + (outer > 400 ? 0.5 : 0)) * 360) / count;
    return `M${turned(turn, inner, 1).join(' ')}L${turned(turn, outer, 1).join(' ')}`;
  });

/** The stone of the terrace with what is laid into it. */
function floor(light: number, dark: number, inlay: number): string {
  // Circles and seams are drawn unsquashed, and the scale on the group slants them together. The
  // same disc set 46 lower, in the wall gradient, gives the stone its thickness.
  const seam = css(mix(dark, 0x17120d, 0.4));
  const circles = [470, 392, 312, 220, 120].map(radius => `<circle r="${radius}"/>`).join('');
  return (
    `<defs>${radial('floor', [mix(light, 0xffffff, 0.3), light, mix(light, dark, 0.75)])}${linear('wall', [dark, mix(dark, 0x14100c, 0.55)])}</defs>` +
    `<g transform="translate(${disc.x} ${disc.y + 46}) scale(1 ${disc.slant})"><circle r="472" fill="url(#wall)"/></g>` +
    `<g transform="translate(${disc.x} ${disc.y}) scale(1 ${disc.slant})"><circle r="470" fill="url(#floor)"/>` +
    `<g fill="none" stroke="${seam}" stroke-opacity=".3" stroke-width="2.4">${circles}${path(joints(28, 392, 470) + joints(20, 312, 392), '')}</g>` +
    path('M0-120a60 60 0 0 1 0 120a60 60 0 0 0 0 120a120 120 0 0 1 0-240z', `fill="${seam}" fill-opacity=".16"`) +
    `<g fill="${seam}" fill-opacity=".2"><circle cy="60" r="15"/></g><circle cy="-60" r="15" fill="#fff" fill-opacity=".4"/>` +
    `<g fill="none" stroke="${css(inlay)}" stroke-opacity=".75" stroke-width="6">${trigrams.map(trigram).join('')}` +
    '<circle r="312" stroke-width="3"/><circle r="220" stroke-width="3"/><circle r="120" stroke-width="3"/></g></g>'
  );
}

/** Where the posts of the balustrade stand. */
const posts = Array.from({ length: 13 }, (_, index) => {
  const [x, y] = turned(212 + index * 9.67, 462);
  return [disc.x + x, disc.y + y] as const;
});
/**
 * The shaft of a post ends at 42 and its knob at 55, so a flag set at 48 starts inside the knob.
 */
const POST_HEIGHT = 48;

/** A flag on a post. Heads and the names of skills leave it in sight. */
function flagOn(post: number, way: 1 | -1, cloth: Shades, seconds: Mover['seconds']): Mover {
  // Posts count from 0 at the left to 12 at the right; another number has no post and throws.
  // Posts 4 and 8 stand 153 to either side of the middle. The joint is the foot of the flag, so it
  // sways there without leaving the post.
  const [x, y] = posts[post];
  const foot = y - POST_HEIGHT;
  return { draw: flag(x, foot, 118, way, cloth), joint: [x, foot], seconds, turn: 1.2 };
}

/** A balustrade along the far edge. */
function balustrade(stone: number, dark: number): string {
  // Both rails are stroked twice, 8 wide in the dark edge and 5 in stone, which leaves an outline
  // of 1.5 on either side. The posts come last and cover the rails where they cross.
  const rail = (up: number) => `M${posts.map(([x, y]) => `${x} ${y - up}`).join('L')}`;
  const post = posts.map(([x, y]) => `M${x - 6} ${y}v-42q-3-8 6-13q9 5 6 13v42z`).join('');
  const edge = css(mix(dark, 0x14100c, 0.5));
  return (
    path(`${rail(32)}${rail(14)}`, `fill="none" stroke="${edge}" stroke-width="8"`) +
    path(`${rail(32)}${rail(14)}`, `fill="none" stroke="${css(stone)}" stroke-width="5"`) +
    path(post, `fill="${css(stone)}" stroke="${edge}" stroke-width="1.6" stroke-linejoin="round"`)
  );
}

/**
 * An even seed puts the isle with the hall at 116 and the small one at 618; an odd one mirrors
 * them to 604 and 102. Seed 4 gives an even layout and two storeys. The balustrade has to come
 * before the floor, whose rim hides the feet of the posts: at the middle post they stand about 6
 * units inside it.
 */
function view(name: MoodName, seed: number): string {
  const mood = moods[name];
  const { ground, mist: fog, pine: needles, line } = mood;
  const [light, dark] = ground;
  const isLeft = seed % 2 === 0;
  const far = { x: isLeft ? 116 : 604, y: horizon + 6 };
  const back = { x: isLeft ? 618 : 102, y: horizon - 30 };
  return (
    distance(name, width, height, horizon, seed) +
    mist(seed + 5, width, horizon + 70, 6, fog, 0.6) +
    (name === 'spring' ? cranes(isLeft ? 420 : 190, 210) : '') +
    isle({ ...back, scale: 0.62 }, mood) +
    pine(back.x, back.y + 2, 1, needles) +
    isle({ ...far, scale: 0.8, isMirrored: !isLeft, falls: true }, mood) +
    at(far.x, far.y + 4, 0.9, hall({ storeys: 1 + (seed % 3), width: 130 })) +
    cloud(isLeft ? -90 : 810, 680, 1.5, fog, line, !isLeft) +
    cloud(isLeft ? 790 : -70, 720, 1.2, fog, line, isLeft) +
    balustrade(mix(light, 0xffffff, 0.45), dark) +
    floor(light, dark, mix(line, 0xd9a441, 0.6)) +
    cloud(-120, 1400, 1.9, fog, line) +
    cloud(850, 1420, 2, fog, line, true)
  );
}

/** The round terrace above the clouds, where duels are fought: one in each light. */
export const terrace = (light: MoodName, seed: number): Ground => ({
  back: () => view(light, seed),
  life: [flagOn(4, 1, azure, 4), flagOn(8, -1, crimson, 3)],
  front: standards(azure, crimson),
});
