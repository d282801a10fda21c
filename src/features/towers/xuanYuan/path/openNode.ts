import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { EWindowType, EXuanYuanEventType as Kind } from '#enums';
import { openBuffChoice } from '#roles/buffChoice';
import { Alert, ConfirmWindow } from '#ui/kit/alert';
import { openAfter } from '#ui/kit/nav';
import { WindowKit } from '#ui/kit/WindowKit';
import { XYTgetAllRoleForCommonInfo } from '../model/XuanYuanTaiInfo';
import { ENodeStatus, type NodePlace } from '../rules';

function confirm(subject: 'addHp' | 'revive', onOK: () => void): void {
  ConfirmWindow.open({
    title: Locale(`xuanyuan_title_${subject}`),
    content: Locale(`xuanyuan_tips_${subject}1`),
    extraContent: Locale(`xuanyuan_tips_${subject}2`),
    onOK,
  });
}

const trigger = ({ layer, pos }: NodePlace): void => dal.xuanYuan.triggerXuanYuanEventRequest(layer, pos);

const revive = (place: NodePlace) =>
  openAfter(
    () => trigger(place),
    dal.xuanYuan.eventManager.evtRoleResurgenceUpdate,
    ([role]) => WindowKit.instance.OpenWindow(EWindowType.XUAN_YUAN_TAI_RESURGENCE_VIEW, role),
  );

const openers: { readonly [Type in Kind]?: (place: NodePlace) => unknown } = {
  [Kind.MONSTER]: place => WindowKit.instance.OpenWindow(EWindowType.XUAN_YUAN_UNKNOWN_LEVEL, place),
  [Kind.TWOMONSTER]: place => WindowKit.instance.OpenWindow(EWindowType.XUAN_YUAN_MUL_UNKNOWN_LEVEL, place),
  [Kind.CHALLENGE_REWARD]: place => WindowKit.instance.OpenWindow(EWindowType.XUAN_YUAN_TREASURE_LEVEL, place),
  [Kind.NPC_BOSS]: place => WindowKit.instance.OpenWindow(EWindowType.XUAN_YUAN_TREASURE_LEVEL, place),
  [Kind.NPC]: place => WindowKit.instance.OpenWindow(EWindowType.XUAN_YUAN_SUPPORT_VIEW, place),
  [Kind.SHOP]: place => WindowKit.instance.OpenWindow(EWindowType.XUAN_YUAN_NORMAL_SHOP, place),
  [Kind.CHALLENGE_SHOP]: place => WindowKit.instance.OpenWindow(EWindowType.XUAN_YUAN_CHALLENGE_SHOP, place),
  [Kind.ADDHP]: place => confirm('addHp', () => trigger(place)),
  [Kind.REVIVE]: place => confirm('revive', () => revive(place)),
};

/** Opens the choice of buffs that a won node still owes; false when there is none. */
export function offerWaitingBuffs(): boolean {
  const { xuanYuan } = dal;
  const { buffLayer: layer = 0, buffPos: pos = 0 } = xuanYuan.xuanyuanInfo ?? {};
  if (layer === 0) return false;
  openAfter(
    () => xuanYuan.getXuanYuanBuffsRequest(layer, pos),
    xuanYuan.eventManager.evtBuffResponseUpdate,
    buffIds =>
      openBuffChoice(buffIds, XYTgetAllRoleForCommonInfo(), id => xuanYuan.selectXuanYuanBuffRequest(layer, pos, id)),
  );
  return true;
}

/** It lies on the next layer, and no way leads there. */
export const isCutOff = ({ layer, pos }: NodePlace): boolean =>
  layer === dal.xuanYuan.getCurrentLayer() + 1 && !dal.xuanYuan.getIsLinkMainPlayerActive(layer, pos);

/** What a tap on a node does. Of those behind, only a challenge shop still answers. */
export function openNode(place: NodePlace): void {
  const node = dal.xuanYuan.getXuanYuanInfo(place.layer, place.pos);
  const ahead = place.layer - dal.xuanYuan.getCurrentLayer();
  if (!node || isCutOff(place) || (ahead <= 0 && node.type !== Kind.CHALLENGE_SHOP)) return;
  if (ahead > 1 || (ahead === 0 && node.status === ENodeStatus.TAKEN)) Alert.show(Locale('xuanYuan.tooFar'));
  else if (!offerWaitingBuffs()) openers[node.type]?.(place);
}
