import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { FormatPower } from '#core/text/FormatCommonNum';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { ERankType as Rank } from '#enums';
import type { RankV2EntryInfo } from '#protocol/rankV2';
import { stageName } from '#stage/views/names';
import type { RankWording } from '#ui/people/RankRow';

/** The lists of progress. */
export const XiuXingRank: readonly Rank[] = [Rank.TYPE201, Rank.TYPE202, Rank.TYPE_237, Rank.TYPE_244, Rank.TYPE30001];

/** The seal beside a role list's values: its camp's, or that of all camps. */
const RankIconRes: ReadonlyMap<Rank, string> = new Map([
  [Rank.TYPE107, 'btn_zy_5'],
  [Rank.TYPE108, 'btn_zy_6'],
  [Rank.TYPE109, 'btn_zy_1'],
  [Rank.TYPE110, 'btn_zy_2'],
  [Rank.TYPE111, 'btn_zy_3'],
  [Rank.TYPE112, 'btn_zy_4'],
  [Rank.TYPE113, 'xyb_zong'],
]);

/** The lists of role points. */
export const XianLingRank: readonly Rank[] = [...RankIconRes.keys()];

export function campIconOf(type: Rank): string | undefined {
  const name = RankIconRes.get(type);
  return name && PathConfig.Img_Common.setValues(name);
}

const captionNumbers: ReadonlyMap<Rank, number> = new Map([
  ...XianLingRank.filter(type => type !== Rank.TYPE113).map(type => [type, 1] as const),
  [Rank.TYPE102, 2],
  [Rank.TYPE201, 3],
  [Rank.TYPE202, 4],
  [Rank.TYPE_237, 5],
  [Rank.TYPE_244, 6],
]);

/** What a list's values are: "关卡". */
export const getRankTopText = (type: Rank): string =>
  Locale(`rank_top_text_${captionNumbers.get(type) ?? `type_${type}`}`);

export const rankName = (type: Rank): string => Locale(`rank_name_${type}`);

export const rankTitle = (type: Rank): string => LocaleFormat('rank_base_title', rankName(type));

/** A value as a rich text. The podium's `top3UI` leaves out the tower's layer. */
export function rankItemText(
  type: Rank,
  value: number,
  info?: RankV2EntryInfo | null,
  { top3UI = false }: { readonly top3UI?: boolean } = {},
): string {
  if (type === Rank.TYPE102) return String(value);
  if (type === Rank.TYPE201) return stageName(value);
  if (type === Rank.TYPE202) return LocaleFormat('buzhou_layer', value);
  if (XianLingRank.includes(type)) return FormatPower(value);
  if (type === Rank.TYPE30001 && info?.endless) {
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
  type === Rank.TYPE102 ? FormatPower(value) : rankItemText(type, value, info);
