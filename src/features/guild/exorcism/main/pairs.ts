import { dal } from '#core/dal';
import type { ExorcismGuildInfo, ExorcismMemberInfo, GetExorcismInfoResp } from '#protocol/exorcism';
import type { Duelist } from '../../duel/DuelBar';
import type { DuelMember, DuelPair, DuelTerms } from '../../duel/DuelRow';
import { EExorcismState } from '../rules';
import { headOf } from '../shown';

export const duelistOf = ({ guildId, name, banner, totalHurt }: ExorcismGuildInfo): Duelist => ({
  guildId,
  name,
  bannerId: banner,
  score: totalHurt,
});

const standingOf = ({ rank, totalHurt }: ExorcismMemberInfo) => ({ rank, score: totalHurt });

function memberOf(record: ExorcismMemberInfo | undefined): DuelMember | undefined {
  if (!record) return undefined;
  const before = dal.exorcism.getLastPfmdInfoById(record.playerId);
  return { ...standingOf(record), head: headOf(record), name: record.nick, before: before && standingOf(before) };
}

/** The members of both guilds in pairs, as many as the longer side has members. */
export function pairsOf({ info }: GetExorcismInfoResp): DuelPair[] {
  const [own = [], opposing = []] = info.map(side => side.pfmdInfo);
  const length = Math.max(own.length, opposing.length);
  return Array.from({ length }, (_, index) => ({ left: memberOf(own[index]), right: memberOf(opposing[index]) }));
}

/** The player, and the opponent of the same place. */
export function ownPair(): DuelPair {
  const own = dal.exorcism.getSelfFmdInfo();
  return own ? { left: memberOf(own), right: memberOf(dal.exorcism.getPfmdInfoByRank(own.rank)) } : {};
}

export const termsOf = ({ state }: GetExorcismInfoResp): DuelTerms => ({
  most: dal.exorcism.getMaxHurt(),
  gainColor: 0xffe42c,
  ownOutline: 0x967246,
  marksMissing: state === EExorcismState.RUNNING,
});
