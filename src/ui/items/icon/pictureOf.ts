import type { tpl } from '#config/schema';
import type { ItemIconParamsInfo } from '#config/values';
import { PathConfig } from '#core/PathConfig';
import { hasId } from '#core/text/rewards';
import { PathUtils } from '#core/util/PathUtils';
import { getShowQuality } from '#core/util/quality';
import { EHeadResType, EItemType, EPropType } from '#enums';

/** The pictures of spirit bodies, by quality from 1; the last one holds for all further ones. */
const SPIRIT_BODIES = [116, 116, 116, 117, 117, 118, 118, 119];

/** The `minSubType` of pieces that show a head, although their role is left to chance. */
const WITH_HEAD = 2;

const showsHead = (prop: tpl.PropTpl | null) =>
  prop?.subType() === EPropType.CERTAIN_PIECE ||
  (prop?.subType() === EPropType.RANDOM_PIECE && prop.minSubType() === WITH_HEAD);

function folderOf(item: tpl.ItemTpl): string {
  if (item.type() === EItemType.HEAD) return PathConfig.Img_HeadFrame;
  return item.type() === EItemType.ROLE_SOUL && showsHead(item.prop()) ? PathConfig.Img_Head : PathConfig.Img_ItemIcon;
}

/** The tables may lack a kind that a server gives. */
const moneyPicture = ({ type, toResource }: ItemIconParamsInfo): string =>
  PathUtils.realImagePath(toResource?.icon()) || PathConfig.Img_ResIcon.setValues(type);

/** The path of a thing's picture; empty for an item or a role that no table knows. */
export function pictureOf(record: ItemIconParamsInfo): string {
  const { toItem: item, toRole: role } = record;
  if (item) return folderOf(item).setValues(item.display());
  if (!role) return hasId(record.type) || record.type === EHeadResType.NONE ? '' : moneyPicture(record);
  if (!record.options?.roleOptions?.showSpiritBody) return PathConfig.Img_Head.setValues(role.image());
  const grade = Math.min(getShowQuality(record.localQuality), SPIRIT_BODIES.length);
  return PathConfig.Img_ItemIcon.setValues(SPIRIT_BODIES[grade - 1]);
}
