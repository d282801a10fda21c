import { pictures } from '#art/lazy';
import { css, document, linear, path, radial } from '#art/svg';
import { color } from '#art/theme';

const SKIN = 0xffe6cc;
const line = (width: number, stroke: number = color.cinnabarDeep) =>
  `stroke="${css(stroke)}" stroke-width="${width}" stroke-linejoin="round" stroke-linecap="round"`;

/** A hand out of a wide sleeve, pointing upwards. The fingertip is at the top, 38 from the left. */
const hand = () =>
  document(
    104,
    140,
    `<defs>${linear('skin', [0xfff6ea, SKIN, 0xf2c79e])}${linear('sleeve', [color.jade, color.jadeDeep])}</defs>` +
      path(
        'M29 14a9 10 0 0 1 18 0V46c3-7 15-6 16 3c4-6 14-3 14 6c5-4 13 0 13 8V80c0 13-6 20-11 28H38C31 97 17 86 10 72' +
          'c-4-10 8-15 14-6l5 7z',
        `fill="url(#skin)" ${line(3, color.goldDeep)}`,
      ) +
      path('M47 46V62M63 49V64M77 55V67', `fill="none" ${line(2, color.gold)}`) +
      path('M33 103H84L98 134Q60 142 22 134z', `fill="url(#sleeve)" ${line(3, color.nightDeep)}`) +
      path('M33 103H84L88 113H29z', `fill="${css(color.goldLight)}" ${line(2.5, color.goldDeep)}`) +
      path('M48 127q6-10 12-3q7-7 12 3', `fill="none" ${line(2, color.jadeLight)}`),
  );

const eye = (x: number) =>
  `<ellipse cx="${x}" cy="141" rx="7.5" ry="10" fill="#4a2416"/><ellipse cx="${x}" cy="145" rx="4.5" ry="4" fill="#d9822b"/>` +
  `<circle cx="${x + 2.5}" cy="137" r="3" fill="#fff"/>`;

/** The spirit of the wick, sitting on her lamp. Her hair is its flame. */
const spirit = () =>
  document(
    240,
    320,
    `<defs>${radial('glow', [
      [0xffd98a, 0.75],
      [0xffb84d, 0.25],
      [0xffb84d, 0],
    ])}` +
      `${linear('flame', [0xe4572e, 0xf7992f, 0xffd666])}${linear('robe', [color.cinnabarLight, color.cinnabar])}` +
      `${linear('bronze', [color.goldLight, color.gold, color.goldDeep])}</defs>` +
      '<ellipse cx="120" cy="140" rx="120" ry="138" fill="url(#glow)"/>' +
      path('M108 282h24l4 16l26 12v6H78v-6l26-12z', `fill="url(#bronze)" ${line(2.5, color.goldDeep)}`) +
      path('M42 246H198C192 276 160 288 120 288S48 276 42 246z', `fill="url(#bronze)" ${line(2.5, color.goldDeep)}`) +
      `<ellipse cx="120" cy="246" rx="78" ry="11" fill="#6b451c" ${line(3, color.goldLight)}/>` +
      path('M74 270q11-12 23 0q11-12 23 0q11-12 23 0q11-12 23 0', `fill="none" ${line(2, color.goldDeep)}`) +
      path(
        'M128 6C126 34 160 42 164 74C172 68 175 60 174 52C196 84 194 130 178 160Q120 196 62 160C44 128 46 98 64 72' +
          'C66 82 70 86 75 88C76 50 106 40 128 6z',
        `fill="url(#flame)" ${line(2.5)}`,
      ) +
      path('M122 46C122 64 146 72 144 98H96C94 76 112 66 122 46z', 'fill="#ffe9a8" opacity=".85"') +
      path(
        'M100 176H140C152 196 166 226 168 246Q120 260 72 246C74 226 88 196 100 176z',
        `fill="url(#robe)" ${line(2.5)}`,
      ) +
      path('M104 178L120 202L136 178', `fill="none" ${line(6, color.paper)}`) +
      path('M91 211Q120 220 149 211', `fill="none" ${line(8, color.goldLight)}`) +
      path('M120 218l-8 24M120 218l9 22', `fill="none" ${line(3.5, color.goldLight)}`) +
      path('M100 182C84 188 68 204 70 222Q84 230 96 214z', `fill="${css(color.paper)}" ${line(2.5)}`) +
      path('M140 182C154 186 168 182 180 172C192 190 182 214 146 210z', `fill="${css(color.paper)}" ${line(2.5)}`) +
      path('M178 176c-2-8 4-10 6-12l6-12c4-4 8 0 6 4l-3 9c6 8-2 20-15 11z', `fill="${css(SKIN)}" ${line(2)}`) +
      `<ellipse cx="120" cy="138" rx="49" ry="43" fill="${css(SKIN)}" ${line(2.5)}/>` +
      path(
        'M68 140C60 96 92 84 120 84S180 96 172 140C164 130 158 120 155 110C148 120 138 122 130 122L126 108' +
          'C116 120 100 124 88 114C84 124 78 134 68 140z',
        'fill="#fbb040"',
      ) +
      eye(101) +
      eye(139) +
      path('M91 133q9-7 19-2M130 131q10-5 19 2', `fill="none" ${line(2.5, 0x4a2416)}`) +
      '<g fill="#f2836b" opacity=".5"><ellipse cx="88" cy="157" rx="9" ry="5"/><ellipse cx="152" cy="157" rx="9" ry="5"/></g>' +
      path('M113 160q7 3 15-1q-1 10-8 10t-7-9z', `fill="${css(color.cinnabar)}" ${line(1.5)}`),
  );

export const art = pictures('ui/guide', { hand, spirit });
