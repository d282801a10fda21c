import { pictures } from '#art/lazy';
import { incenseBridge } from '#art/places/incenseBridge';
import { glimpse, place } from '#art/places/Place';
import { framed } from '#art/scenes/banner';
import { at, onBothSides, wash } from '#art/shapes';
import { css, document, linear, path } from '#art/svg';
import { color } from '#art/theme';
import { OFFER_PICTURE } from '#ui/items/lines';
import { orb } from '../../recruit/art/motions';
import { BOWL, bowl, glazes, standingBowl } from './bowl';

const DUSK = 0x1d1830;

const allBowls = at(-72, -8, 0.62, bowl(0)) + at(72, -8, 0.62, bowl(1)) + at(0, 8, 0.9, bowl(2));

const altar =
  `<defs>${linear('cloth', [color.cinnabar, color.cinnabarDeep, DUSK])}</defs>` +
  wash('M22 30H578V88H22z', 0x2c1710) +
  path('M34 30H566V90H34z', 'fill="url(#cloth)"') +
  path('M30 2H570L596 26V36H4V26z', `fill="#6b3b22" stroke="${css(color.nightDeep)}" stroke-width="2"`) +
  onBothSides(wash('M4 26H300v3H4zM4 26q-6-10 2-18q2 10 12 14z', color.gold), 600);

export const art = pictures('ui/prayHouse', {
  bridge: () => place(incenseBridge),
  altar: () => document(600, 90, altar),
  bowl: (index: number) => document(BOWL.width, BOWL.height, standingBowl(index)),
  ball: (index: number) => orb(glazes[index]),
  arrow: () =>
    document(
      32,
      26,
      path('M3 3L16 9L29 3L16 23z', `fill="${css(color.goldLight)}" stroke="${css(color.goldDeep)}" stroke-width="2"`),
    ),
  weekCard: () => {
    const { width, height } = OFFER_PICTURE;
    const bridge = glimpse(incenseBridge, { left: 120, top: 124, ...OFFER_PICTURE });
    return framed(width, height, DUSK, bridge.svg, at(364, 148, 0.86, allBowls));
  },
});
