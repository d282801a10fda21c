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
  [Rank.CAMPAIGN]: [lampNight.back, 500],
  [Rank.CLIMB]: [starLedge.back, 290],
  [Rank.RETURN_RUINS]: [ruinsDeep, 560],
  [Rank.RECLAIM]: [firstMorning(1), 330],
  [Rank.ENDLESS_TOWER]: [roundTower.back, 470],
  [Rank.FAIRY_ROLES]: [heavenGate.back, 500],
  [Rank.EMPEROR_ROLES]: [bronzeAltar.back, 560],
  [Rank.WARRIOR_ROLES]: [ironPass.back, 370],
  [Rank.ZEN_ROLES]: [candleTemple.back, 600],
  [Rank.TAOISM_ROLES]: [bamboo.back, 500],
  [Rank.CONFUCIANIST_ROLES]: [sunkenLibrary.back, 540],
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
