import { wickPicture } from '#art/creatures/wick';
import { pictures } from '#art/lazy';
import { css, document, linear, path } from '#art/svg';
import { color } from '#art/theme';

const SKIN = 0xffe6cc;
const line = (width: number, stroke: number) =>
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

export const art = pictures('ui/guide', { hand, spirit: wickPicture });
