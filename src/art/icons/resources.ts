import type { Drawing } from '#engine';
import { EHeadResType } from '#enums';
import { pick } from '../chance';
import { type Material, materials } from '../emboss';
import type { Look } from './itemKinds';
import { framed, thing } from './items';

const materialNames = Object.keys(materials) as Material[];

const resources: Record<number, Look> = {
  [EHeadResType.GOODS]: ['bag', 'gold'],
  [EHeadResType.ROLE]: ['person', 'azure'],
  [EHeadResType.COIN]: ['coin', 'gold'],
  [EHeadResType.SYCEE]: ['ingot', 'gold'],
  [EHeadResType.EXP]: ['insight', 'azure'],
  [EHeadResType.ROLEEXP]: ['orb', 'jade'],
  [EHeadResType.FRIEND_RECRUIT]: ['heart', 'rose'],
  [EHeadResType.SELECT_CAMP]: ['yinYang', 'azure'],
  [EHeadResType.VIP_SCORE]: ['crown', 'gold'],
  [EHeadResType.FACTION_LING_MU]: ['tree', 'leaf'],
  [EHeadResType.FACTION_LING_YE]: ['drop', 'jade'],
  [EHeadResType.BOUNTY_ORDER]: ['plaque', 'cinnabar', '帖'],
  [EHeadResType.CHALLENGE_RES]: ['crossedSwords', 'silver'],
  [EHeadResType.FATE]: ['stars', 'violet'],
  [EHeadResType.DAILY_ACTIVE]: ['sunbeams', 'gold'],
  [EHeadResType.WEEKLY_ACTIVE]: ['moon', 'azure'],
  [EHeadResType.CHUAN_DAO_PING_COIN]: ['coin', 'jade'],
  [EHeadResType.XYJ_POWER]: ['lightning', 'gold'],
  [EHeadResType.XYT_COIN]: ['coin', 'azure'],
  [EHeadResType.HE_DAO_JING_HUA]: ['lotus', 'violet'],
  [EHeadResType.HE_DAO_JING_YUAN]: ['lotus', 'gold'],
  [EHeadResType.FACTION_EXP]: ['banner', 'cinnabar'],
  [EHeadResType.YIN_XIAN_GE1]: ['plaque', 'violet', '引'],
  [EHeadResType.SKY_BOOK_REFING]: ['book', 'gold', '天'],
  [EHeadResType.LING_SHI]: ['crystals', 'azure'],
  [EHeadResType.LUN_JIAN_COIN]: ['coin', 'violet'],
  [EHeadResType.PVE_ACTIVE]: ['shield', 'gold'],
  [EHeadResType.JI_YUAN_ACTIVE]: ['hourglass', 'gold'],
  [EHeadResType.TYPE_34]: ['crossedSwords', 'gold'],
  [EHeadResType.TYPE_58]: ['lotus', 'cinnabar'],
};

const tokenSigns = '功勋贡善玄灵福禄寿喜星月云霞丹宝剑心德缘和同盟胜捷元真妙清虚光';

/** Money and points. A kind without a name of its own gets a coin or a token with a character of its own. */
export function resourceDrawing(kind: number): Drawing {
  const known = resources[kind];
  if (known) return framed(thing(known));
  const sign = tokenSigns[kind % tokenSigns.length];
  return framed(thing(['plaque', pick(materialNames, kind), sign]));
}
