import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { FormatPower } from '#core/text/FormatCommonNum';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { ERankType as Rank } from '#enums';
import type { RankV2EntryInfo } from '#protocol/rankV2';
import { stageName } from '#stage/views/names';
import type { RankWording } from '#ui/people/RankRow';
import { shownName } from '#ui/people/shownName';

/** The lists of progress. */
export const XiuXingRank: readonly Rank[] = [
  Rank.CAMPAIGN,
  Rank.CLIMB,
  Rank.RETURN_RUINS,
  Rank.RECLAIM,
  Rank.ENDLESS_TOWER,
];

/** The seal beside a role list's values: its camp's, or that of all camps. */
const RankIconRes: ReadonlyMap<Rank, string> = new Map([
  [Rank.FAIRY_ROLES, 'btn_zy_5'],
  [Rank.EMPEROR_ROLES, 'btn_zy_6'],
  [Rank.WARRIOR_ROLES, 'btn_zy_1'],
  [Rank.ZEN_ROLES, 'btn_zy_2'],
  [Rank.TAOISM_ROLES, 'btn_zy_3'],
  [Rank.CONFUCIANIST_ROLES, 'btn_zy_4'],
  [Rank.ROLES, 'xyb_zong'],
]);

/** The lists of role points. */
export const XianLingRank: readonly Rank[] = [...RankIconRes.keys()];

export function campIconOf(type: Rank): string | undefined {
  const name = RankIconRes.get(type);
  return name && PathConfig.Img_Common.setValues(name);
}

const captionNumbers: ReadonlyMap<Rank, number> = new Map([
  ...XianLingRank.filter(type => type !== Rank.ROLES).map(type => [type, 1] as const),
  [Rank.POWER, 2],
  [Rank.CAMPAIGN, 3],
  [Rank.CLIMB, 4],
  [Rank.RETURN_RUINS, 5],
  [Rank.RECLAIM, 6],
]);

/** What a list's values are: "关卡". */
export const getRankTopText = (type: Rank): string =>
  Locale(`rank_top_text_${captionNumbers.get(type) ?? `type_${type}`}`);

export const rankName = (type: Rank): string => Locale(`rank_name_${type}`);

export const rankTitle = (type: Rank): string => LocaleFormat('rank_base_title', rankName(type));

/** Who leads a list; empty until its first page has come. */
export function leaderName(type: Rank): string {
  const page = dal.rank.getRankInfo(type);
  const leader = page?.ranks.at(0)?.info?.player;
  if (leader) return shownName(leader);
  return page ? Locale('rank.vacant') : '';
}

/** A value as a rich text. The podium's `top3UI` leaves out the tower's layer. */
export function rankItemText(
  type: Rank,
  value: number,
  info?: RankV2EntryInfo | null,
  { top3UI = false }: { readonly top3UI?: boolean } = {},
): string {
  if (type === Rank.POWER) return String(value);
  if (type === Rank.CAMPAIGN) return stageName(value);
  if (type === Rank.CLIMB) return LocaleFormat('buzhou_layer', value);
  if (XianLingRank.includes(type)) return FormatPower(value);
  if (type === Rank.ENDLESS_TOWER && info?.endless) {
    const options = { levelColorStr: '', starOutlineColorStr: '#120E41A2', isHideLayer: top3UI };
    return dal.endlessTower.getEndlessTowerLayerName(info.endless.level, info.endless.layer, options);
  }
  return LocaleFormat(`rank.item.text.${type}`, value);
}

/** For a list of `rankRow`s. */
export const rankWording = (type: Rank): RankWording => ({
  caption: getRankTopText(type),
  icon: campIconOf(type),
  value: ({ value, info }) => rankItemText(type, value, info),
});

/** The hall shortens power, too. */
export const hallItemText = (type: Rank, value: number, info?: RankV2EntryInfo | null): string =>
  type === Rank.POWER ? FormatPower(value) : rankItemText(type, value, info);
