import { Item } from '#content/ids';
import { goods, resource } from '#core/text/rewards';
import { EFormationType, EFunctionOpenId, EHeadResType, type EXuanYuanEventType } from '#enums';
import { currentLayer, isLinked, type NodePlace } from '#features/towers/xuanYuan/rules';
import { savedLineUp, saveLineUp } from '#server/features/roles/lineUps';
import { beginAscent } from '#server/features/towers/xuanYuan/chapters';
import { ascent, takeNode } from '#server/features/towers/xuanYuan/state';
import type { Player } from '#server/frame/Player';
import { gain } from '#server/owned/things';
import { isOpen } from '#server/rules/opening';
import type { Step } from '../Progress';

/** Stands at the foot of the first chapter, with a team, coins and potions. */
export const xuanYuan: Step = player => {
  if (!isOpen(player, EFunctionOpenId.XUAN_YUAN)) return;
  beginAscent(player);
  saveLineUp(player, { ...savedLineUp(player, EFormationType.MAIN), type: EFormationType.xyt });
  gain(player, [resource(EHeadResType.XYT_COIN, 800), goods(Item.XUANYUAN_POTION, 2)]);
};

/** Puts the player on a layer, without what lies on the way. */
export function standOnLayer(player: Player, top: number): void {
  const { layers } = ascent(player);
  for (const { layer, infos } of layers.slice(currentLayer(layers), top))
    takeNode(player, { layer, pos: infos.find(({ pos }) => isLinked(layers, { layer, pos }))!.pos });
}

/** Makes the lowest node of a kind that lies ahead the next step. */
export function standBefore(player: Player, kind: EXuanYuanEventType): NodePlace {
  const { layers } = ascent(player);
  const isWanted = ({ type }: { type: EXuanYuanEventType }) => type === kind;
  const { layer, infos } = layers.slice(currentLayer(layers)).find(one => one.infos.some(isWanted))!;
  const place = { layer, pos: infos.find(isWanted)!.pos };
  standOnLayer(player, layer - 1);
  for (const { pos } of layers[layer - 2]?.infos ?? [])
    if (!isLinked(layers, place)) takeNode(player, { layer: layer - 1, pos });
  return place;
}
