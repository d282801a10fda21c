import type { Joints } from '../figures/motions';
import type { Box, Piece, Rig } from '../figures/rig';
import { css, document, linear, path, radial } from '../svg';
import { color } from '../theme';
import type { Body } from './Body';

const SKIN = 0xffe6cc;
const DARK = 0x4a2416;

const line = (width: number, stroke: number = color.cinnabarDeep) =>
  `stroke="${css(stroke)}" stroke-width="${width}" stroke-linejoin="round" stroke-linecap="round"`;

/** She is drawn on a sheet of this size, with the foot of her lamp at the bottom. */
const SHEET = { width: 240, height: 320 } as const;

const defs =
  `<defs>${radial('glow', [
    [0xffd98a, 0.75],
    [0xffb84d, 0.25],
    [0xffb84d, 0],
  ])}` +
  `${linear('flame', [0xe4572e, 0xf7992f, 0xffd666])}${linear('robe', [color.cinnabarLight, color.cinnabar])}` +
  `${linear('bronze', [color.goldLight, color.gold, color.goldDeep])}</defs>`;

const glow = '<ellipse cx="120" cy="140" rx="120" ry="138" fill="url(#glow)"/>';

const lamp =
  path('M108 282h24l4 16l26 12v6H78v-6l26-12z', `fill="url(#bronze)" ${line(2.5, color.goldDeep)}`) +
  path('M42 246H198C192 276 160 288 120 288S48 276 42 246z', `fill="url(#bronze)" ${line(2.5, color.goldDeep)}`) +
  `<ellipse cx="120" cy="246" rx="78" ry="11" fill="#6b451c" ${line(3, color.goldLight)}/>` +
  path('M74 270q11-12 23 0q11-12 23 0q11-12 23 0q11-12 23 0', `fill="none" ${line(2, color.goldDeep)}`);

/** The outlines of her burning hair and of her fringe. Other drawings of her use the same ones, larger or smaller. */
export const wickFlame =
  'M128 6C126 34 160 42 164 74C172 68 175 60 174 52C196 84 194 130 178 160Q120 196 62 160C44 128 46 98 64 72' +
  'C66 82 70 86 75 88C76 50 106 40 128 6z';
export const wickFringe =
  'M68 140C60 96 92 84 120 84S180 96 172 140C164 130 158 120 155 110C148 120 138 122 130 122L126 108' +
  'C116 120 100 124 88 114C84 124 78 134 68 140z';

const hair =
  path(wickFlame, `fill="url(#flame)" ${line(2.5)}`) +
  path('M122 46C122 64 146 72 144 98H96C94 76 112 66 122 46z', 'fill="#ffe9a8" opacity=".85"');

const robe =
  path('M100 176H140C152 196 166 226 168 246Q120 260 72 246C74 226 88 196 100 176z', `fill="url(#robe)" ${line(2.5)}`) +
  path('M104 178L120 202L136 178', `fill="none" ${line(6, color.paper)}`) +
  path('M91 211Q120 220 149 211', `fill="none" ${line(8, color.goldLight)}`) +
  path('M120 218l-8 24M120 218l9 22', `fill="none" ${line(3.5, color.goldLight)}`) +
  path('M100 182C84 188 68 204 70 222Q84 230 96 214z', `fill="${css(color.paper)}" ${line(2.5)}`) +
  path('M140 182C154 186 168 182 180 172C192 190 182 214 146 210z', `fill="${css(color.paper)}" ${line(2.5)}`) +
  path('M178 176c-2-8 4-10 6-12l6-12c4-4 8 0 6 4l-3 9c6 8-2 20-15 11z', `fill="${css(SKIN)}" ${line(2)}`);

const eye = (x: number) =>
  `<ellipse cx="${x}" cy="141" rx="7.5" ry="10" fill="${css(DARK)}"/><ellipse cx="${x}" cy="145" rx="4.5" ry="4" fill="#d9822b"/>` +
  `<circle cx="${x + 2.5}" cy="137" r="3" fill="#fff"/>`;

const head =
  `<ellipse cx="120" cy="138" rx="49" ry="43" fill="${css(SKIN)}" ${line(2.5)}/>` +
  path(wickFringe, 'fill="#fbb040"') +
  eye(101) +
  eye(139) +
  path('M91 133q9-7 19-2M130 131q10-5 19 2', `fill="none" ${line(2.5, DARK)}`) +
  '<g fill="#f2836b" opacity=".5"><ellipse cx="88" cy="157" rx="9" ry="5"/><ellipse cx="152" cy="157" rx="9" ry="5"/></g>' +
  path('M113 160q7 3 15-1q-1 10-8 10t-7-9z', `fill="${css(color.cinnabar)}" ${line(1.5)}`);

/** The spirit of the wick, sitting on her lamp. Her hair is its flame. */
export const wickPicture = () => document(SHEET.width, SHEET.height, defs + glow + lamp + hair + robe + head);

/** From her sheet to the space of a figure, which the portraits of all creatures are cut from. */
const SHRUNK = 0.85;
const FIGURE_BOX: Box = [-102, -272, 204, 272];
/** She floats at the height of a person's face. */
const LIFT = 190;

const piece = (name: string, pivotY: number, svg: string): Piece => ({
  name,
  pivot: [0, pivotY],
  box: FIGURE_BOX,
  draw: () => `<g transform="scale(${SHRUNK}) translate(${-SHEET.width / 2} ${-SHEET.height})">${svg}</g>`,
});

const joints: Joints = {
  'hip.y': ({ y, breath }) => LIFT + y + 22 * breath,
  'glow.opacity': ({ breath }) => 0.7 + 0.3 * breath,
  'hair.angle': ({ flow }) => flow,
  'head.angle': ({ nod }) => nod,
};

export const wickRig: Rig & Body = {
  build: 'spirit',
  defs,
  joints,
  scale: 0.52,
  face: [0, -165],
  pieces: [
    piece('glow', -150, glow),
    piece('lamp', -60, lamp),
    piece('hair', -130, hair),
    piece('robe', -60, robe),
    piece('head', -120, head),
  ],
};
