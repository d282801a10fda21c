import { emboss, materials } from '#art/emboss';
import type { GlyphName } from '#art/glyphs';
import { pictures } from '#art/lazy';
import { backdrop } from '#art/scenes/backdrop';
import { banner } from '#art/scenes/banner';
import { hall } from '#art/scenes/halls';
import { isle } from '#art/scenes/isle';
import { lanternLine } from '#art/scenes/lanterns';
import { cloud, pine } from '#art/scenes/life';
import { moods } from '#art/scenes/moods';
import { at, mirrored, oval, plaque, wash } from '#art/shapes';
import { css, document, linear, mix, path } from '#art/svg';
import { color } from '#art/theme';
import { PathConfig } from '#core/PathConfig';
import { engine } from '#engine';
import { ESevenDayType } from '#enums';
import { lookOf } from './looks';

export const BANNER = { width: 584, height: 200 } as const;
export const DAY_BUTTON = { width: 80, height: 88 } as const;

// What stands in each challenge's landscape, on a stage 300 high. Its weight lies at the right, behind the figure.
const STAGE_WIDTH = 720;

const village = (): string =>
  [90, 250, 470, 640]
    .map((x, i) => at(x, 300, 1.2, hall({ storeys: 1 + (i % 2), width: 120, roof: '#6b4a3a' })))
    .join('') + lanternLine(STAGE_WIDTH, 0, -10, 8, 0.7);

const { spring } = moods;
const isles = (): string =>
  isle({ x: 610, y: 130, scale: 0.8, falls: true }, spring) +
  at(610, 130, 0.7, hall({ storeys: 2, width: 110 })) +
  isle({ x: 330, y: 70, scale: 0.4 }, spring) +
  pine(330, 70, 0.5) +
  cloud(380, 220, 1.2, spring.mist, spring.line) +
  cloud(-20, 240, 1, spring.mist, spring.line);

const chain = (d: string): string =>
  path(d, 'fill="none" stroke="#1c1838" stroke-width="3"') +
  path(d, 'fill="none" stroke="#1c1838" stroke-width="11" stroke-dasharray="12 16" stroke-linecap="round"');

const eclipse = (): string =>
  chain('M-20 230Q260 260 520 90') +
  chain('M520 90Q640 190 740 180') +
  chain('M520 90Q420 40 330-40') +
  [120, 98, 82].map(r => wash(oval(520, 90, r), 0xff9ad0, 0.22)).join('') +
  path(oval(520, 90, 72), 'fill="#171230" stroke="#ffe3f4" stroke-width="3"');

const stages: Readonly<Record<number, () => string>> = {
  [ESevenDayType.PEOPLE]: village,
  [ESevenDayType.FAIRY]: isles,
  [ESevenDayType.DEVIL]: eclipse,
};

function dayGround(type: ESevenDayType, isSelected: boolean) {
  const { width, height } = DAY_BUTTON;
  const { tint } = lookOf(type);
  const silk = isSelected ? [color.paper, color.goldLight] : [mix(tint, color.white, 0.15), mix(tint, color.ink, 0.5)];
  const edge = `stroke="${css(isSelected ? color.cinnabar : color.gold)}" stroke-width="${isSelected ? 4 : 2}"`;
  const face = path(plaque(2, 2, width - 4, height - 4, 8), `fill="url(#silk)" ${edge}`);
  return document(width, height, `<defs>${linear('silk', silk)}</defs>${face}`);
}

export const art = pictures('ui/sevenDay', {
  scene(type: ESevenDayType) {
    const { mood, tint } = lookOf(type);
    return backdrop(
      { mood, horizon: 440, seed: type, shade: mix(tint, color.nightDeep, 0.6) },
      at(STAGE_WIDTH, 96, 1, mirrored(stages[type]())),
    );
  },
  banner: (type: ESevenDayType) =>
    banner({ ...BANNER, mood: lookOf(type).mood, seed: type }, at(0, 0, 0.81, stages[type]())),
  dayGround,
});

/** Each day of the week has its sign, after what it asks for. */
const DAY_SIGNS: readonly GlyphName[] = ['boot', 'wine', 'peaks', 'letter', 'shield', 'crossedSwords', 'lantern'];

export function daySign(day: number, isSelected: boolean) {
  const template = isSelected ? PathConfig.Img_SevenDayChallenge_select : PathConfig.Img_SevenDayChallenge_normal;
  const sign = () => emboss(DAY_SIGNS[day - 1], isSelected ? materials.cinnabar : materials.gold);
  return engine.assets.picture(template.setValues(day), () => document(48, 48, at(3, 3, 0.42, sign())));
}
