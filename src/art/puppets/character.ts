import type { Drawing, SkeletonData } from '#engine';
import { person } from '../people/person';
import { backHair, head, personDefs } from '../people/portrait';
import type { Person } from '../people/traits';
import { weapon } from '../people/weapon';
import { document, path, radial } from '../svg';
import { characterMoves } from './moves';

const robe = 'fill="url(#robe)" stroke="#1f1c1b" stroke-width="1.6"';
const trim = 'fill="url(#trim)" stroke="#1f1c1b" stroke-width="1.3"';

/** A part of the figure, cut from the space in which the person is painted. */
const part = (who: Person, width: number, height: number, body: string): Drawing =>
  document(width, height, personDefs(who) + body);

const scaled = (who: Person, drawing: string, height: number): Drawing =>
  part(who, 124, Math.round(height * 0.62), `<svg viewBox="0 -6 200 ${height}">${drawing}</svg>`);

const torso = (who: Person): Drawing =>
  part(
    who,
    110,
    112,
    path(
      'M40 6C30 10 24 14 22 22L26 56C20 76 10 94 6 106C38 114 72 114 104 106C100 94 90 76 84 56L88 22C86 14 80 10 70 6L55 16z',
      robe,
    ) +
      path('M6 106C38 114 72 114 104 106L101 98C72 106 38 106 9 98z', trim) +
      path('M38 7L55 26 72 7 66 5 55 17 44 5z', 'fill="#fffdf6" stroke="#6b6a60"') +
      path('M72 7C68 24 54 44 30 56L27 46C48 38 60 20 63 8z', trim) +
      path('M25 54C44 60 66 60 85 54L85 66C66 72 44 72 25 66z', trim) +
      path('M48 57h14v12H48z', 'fill="url(#metal)" stroke="#5d3f16"') +
      path('M46 70L40 108M64 70L70 108', 'stroke="#1f1c1b" stroke-opacity=".45"'),
  );

const sleeve = (who: Person): Drawing =>
  part(
    who,
    46,
    66,
    '<circle cx="23" cy="58" r="6" fill="url(#skin)" stroke="#8a5a48"/>' +
      path('M16 4C6 10 6 34 4 52C14 60 32 60 42 52C38 34 38 10 30 4z', robe) +
      path('M4 52C14 60 32 60 42 52L41 45C32 52 14 52 5 45z', trim),
  );

const leg = (who: Person): Drawing =>
  part(
    who,
    28,
    44,
    path('M8 2h13l1 24H6z', trim) +
      path('M6 24h16l2 12c2 4 0 6-4 6H4c-4 0-4-6-1-9z', 'fill="#2a2624" stroke="#0f0d0c"'),
  );

const aura = (): Drawing =>
  document(
    200,
    200,
    `<defs>${radial('a', [
      [0xfff3c4, 0.9],
      [0xf0b945, 0.35],
      [0xf0b945, 0],
    ])}</defs><circle cx="100" cy="100" r="98" fill="url(#a)"/>` +
      `<g stroke="#fff6d6" stroke-width="3" stroke-opacity=".7">${[0, 30, 60, 90, 120, 150].map(turn => path('M100 8V52M100 148v44', `transform="rotate(${turn} 100 100)"`)).join('')}</g>`,
  );

const shadow = (): Drawing =>
  document(120, 30, '<ellipse cx="60" cy="15" rx="56" ry="12" fill="#1a1510" fill-opacity=".32"/>');

/** A character that stands on the ground, about 250 high, looking to the left. */
export function characterPuppet(image: number): SkeletonData {
  const who = person(image);
  return {
    width: 150,
    height: 250,
    parts: [
      { name: 'root' },
      { name: 'shadow', parent: 'root', y: 4, picture: shadow() },
      { name: 'hip', parent: 'root', y: 48 },
      { name: 'aura', parent: 'hip', y: 70, picture: aura() },
      { name: 'tresses', parent: 'hip', y: 82, picture: scaled(who, backHair(who), 256), anchorY: 0.36 },
      { name: 'far', parent: 'hip', x: 27, y: 62, angle: 16, picture: sleeve(who), anchorY: 0.92 },
      { name: 'left', parent: 'hip', x: -14, y: 4, picture: leg(who), anchorY: 0.95 },
      { name: 'right', parent: 'hip', x: 14, y: 4, picture: leg(who), anchorY: 0.95 },
      { name: 'torso', parent: 'hip', y: -20, picture: torso(who), anchorY: 0.05 },
      { name: 'neck', parent: 'hip', y: 72 },
      { name: 'head', parent: 'neck', picture: scaled(who, head(who), 216), anchorY: 0.235 },
      { name: 'near', parent: 'hip', x: -27, y: 62, angle: -14 },
      {
        name: 'weapon',
        parent: 'near',
        x: 0,
        y: -50,
        angle: 94,
        picture: document(96, 96, `<svg viewBox="-5 -5 110 110">${weapon(who, 4)}</svg>`),
        anchorX: 0.16,
        anchorY: 0.16,
      },
      { name: 'arm', parent: 'near', picture: sleeve(who), anchorY: 0.92 },
    ],
    animations: characterMoves,
  };
}
