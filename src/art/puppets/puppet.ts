import { PathConfig } from '#core/PathConfig';
import type { SkeletonData } from '#engine';
import { hash, numberOf, pick } from '../chance';
import { fightEffect } from '../effects';
import { materials } from '../emboss';
import { figure, painting } from '../figures/figure';
import { groundPuppet } from '../grounds';
import { KEEPER_IMAGE } from '../heroes';
import { mapPuppets } from '../maps/puppets';
import { arrow } from './arrow';
import { resultBanner } from './banner';
import { chest } from './chest';
import { curtain } from './curtain';
import { flash } from './flash';
import { claimLight, lightFrame } from './lightFrame';
import { lineUpPuppets } from './lineUp';

const rules: readonly (readonly [rule: RegExp, make: () => SkeletonData | Promise<SkeletonData>])[] = [
  [/^lingqu_kuang$/, claimLight],
  [/^Role_kuang$/, () => lightFrame(true)],
  [/kuang/, () => lightFrame()],
  [/jiesuan$/i, resultBanner],
  [/baoxiang|box/, chest],
  [/jiantou/, arrow],
  [/^mission$/, curtain],
  [/dazuo/, () => figure(KEEPER_IMAGE)],
];

const { gold, jade, azure, violet, rose } = materials;

/** A moving stand-in for a skeleton that has no file: a character, or light in the manner that its name tells. */
export function puppet(path: string): SkeletonData | Promise<SkeletonData> {
  const name = path.slice(path.lastIndexOf('/') + 1);
  if (path.startsWith(PathConfig.getSpineRole(''))) return figure(numberOf(name));
  if (path.startsWith(PathConfig.getRolePainting(''))) return painting(numberOf(name));
  const [, layer, ground] = /^spine\/fight\/ground\/(before|behind)\/(.+)$/.exec(path) ?? [];
  if (layer) return groundPuppet(layer, ground);
  const effect = fightEffect(path.replace(/^i18n\/\w+\//, ''));
  if (effect) return effect;
  const make = mapPuppets[path] ?? lineUpPuppets[path] ?? rules.find(([rule]) => rule.test(name))?.[1];
  return make ? make() : flash(pick([gold, jade, azure, violet, rose], hash(name)));
}
