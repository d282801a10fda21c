import { emboss, materials } from '#art/emboss';
import type { GlyphName } from '#art/glyphs';
import { pictures } from '#art/lazy';
import { glimpse, place } from '#art/places/Place';
import { riverStones } from '#art/places/riverStones';
import { framed } from '#art/scenes/banner';
import { at, plaque } from '#art/shapes';
import { css, document, linear, mix, path } from '#art/svg';
import { color } from '#art/theme';
import { PathConfig } from '#core/PathConfig';
import { engine } from '#engine';
import type { ESevenDayType } from '#enums';
import { lookOf } from './looks';

export const BANNER = { width: 584, height: 200 } as const;
export const DAY_BUTTON = { width: 80, height: 88 } as const;

function dayGround(type: ESevenDayType, isSelected: boolean) {
  const { width, height } = DAY_BUTTON;
  const { tint } = lookOf(type);
  const silk = isSelected ? [color.paper, color.goldLight] : [mix(tint, color.white, 0.15), mix(tint, color.ink, 0.5)];
  const edge = `stroke="${css(isSelected ? color.cinnabar : color.gold)}" stroke-width="${isSelected ? 4 : 2}"`;
  const face = path(plaque(2, 2, width - 4, height - 4, 8), `fill="url(#silk)" ${edge}`);
  return document(width, height, `<defs>${linear('silk', silk)}</defs>${face}`);
}

export const art = pictures('ui/sevenDay', {
  river: (type: ESevenDayType) => place(riverStones(lookOf(type).hour)),
  /** The far bank, and the way across. */
  banner: (type: ESevenDayType) =>
    framed(
      BANNER.width,
      BANNER.height,
      mix(lookOf(type).tint, color.nightDeep, 0.4),
      glimpse(riverStones(lookOf(type).hour), { left: 68, top: 130, ...BANNER }).svg,
    ),
  dayGround,
});

/** Each day of the week has its sign, after what it asks for. */
const DAY_SIGNS: readonly GlyphName[] = ['boot', 'wine', 'peaks', 'letter', 'shield', 'crossedSwords', 'lantern'];

export function daySign(day: number, isSelected: boolean) {
  const template = isSelected ? PathConfig.Img_SevenDayChallenge_select : PathConfig.Img_SevenDayChallenge_normal;
  const sign = () => emboss(DAY_SIGNS[day - 1], isSelected ? materials.cinnabar : materials.gold);
  return engine.assets.picture(template.setValues(day), () => document(48, 48, at(3, 3, 0.42, sign())));
}
