import { bamboo } from '#art/grounds/bamboo';
import { bronzeAltar } from '#art/grounds/bronzeAltar';
import { candleTemple } from '#art/grounds/candleTemple';
import { heavenGate } from '#art/grounds/heavenGate';
import { ironPass } from '#art/grounds/ironPass';
import { lampNight } from '#art/grounds/lampNight';
import { roundTower } from '#art/grounds/roundTower';
import { starLedge } from '#art/grounds/starLedge';
import { sunkenLibrary } from '#art/grounds/sunkenLibrary';
import { terrace } from '#art/grounds/terrace';
import { at, type Part } from '#art/ink/marks';
import { firstMorning } from '#art/places/firstMorning';
import { glimpse } from '#art/places/Place';
import { ruinsDeep } from '#art/places/ruinsDeep';
import { rounded } from '#art/shapes';
import { css, document, linear, path } from '#art/svg';
import { color } from '#art/theme';
import type { Drawing, Size } from '#engine';
import { ERankType as Rank } from '#enums';

/** Where a list's people have been, and the height of what stands there. */
const sights: Partial<Record<Rank, readonly [place: Part, middle: number]>> = {
  [Rank.TYPE201]: [lampNight.back, 500],
  [Rank.TYPE202]: [starLedge.back, 290],
  [Rank.TYPE_237]: [ruinsDeep, 560],
  [Rank.TYPE_244]: [firstMorning(1), 330],
  [Rank.TYPE30001]: [roundTower.back, 470],
  [Rank.TYPE107]: [heavenGate.back, 500],
  [Rank.TYPE108]: [bronzeAltar.back, 560],
  [Rank.TYPE109]: [ironPass.back, 370],
  [Rank.TYPE110]: [candleTemple.back, 600],
  [Rank.TYPE111]: [bamboo.back, 500],
  [Rank.TYPE112]: [sunkenLibrary.back, 540],
};

const SCALE = 0.55;

/** A list's card looks into its place, which fades into silk where the leader is named. */
export function cardOf(type: Rank, { width, height }: Size): Drawing {
  const [place, middle] = sights[type] ?? [terrace('dawn', 1).back, 500];
  const scene = glimpse(at(0, height / 2 - middle * SCALE, { scale: SCALE }, place), {
    left: 0,
    top: 0,
    width,
    height,
  }).svg;
  const outline = rounded(2, 2, width - 4, height - 4, 14);
  const veil = [0.2, 0.3, 0.7, 1, 1].map(opacity => [color.nightDeep, opacity] as const);
  return document(
    width,
    height,
    `<defs><clipPath id="card">${path(outline, '')}</clipPath>${linear('veil', veil, 'x2=".88" y2="0"')}</defs>` +
      `<g clip-path="url(#card)">${scene}${path(outline, 'fill="url(#veil)"')}</g>` +
      path(outline, `fill="none" stroke="${css(color.gold)}" stroke-width="3"`),
  );
}
