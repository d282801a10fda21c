import { color } from '#art/theme';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Locale, LocaleDesc, LocaleFormat } from '#core/text/Locale';
import { escapeRichText } from '#core/text/richText';
import type { Label } from '#engine';
import { TaskEnum } from '#enums';
import { iconOf } from '#ui/items/icon';
import { MedalPrize } from '../rules/medals';

type Mission = tpl.GuildMissionTpl;

/** Of the medals' texts, which stand on a dark ground. */
export const Ink = {
  DONE: 0x64c267,
  SHORT: 0xff5a5d,
  DESCRIPTION: 0x97afdf,
  BUFF: 0xb1bafe,
  PRIZE_AHEAD: 0xffa943,
} as const;

type Inks = Readonly<Record<'DONE' | 'SHORT', number>>;

/** The same two on paper: what is reached, and what is not yet. */
export const PaperInk: Inks = { DONE: color.jadeDeep, SHORT: color.cinnabar };

export const missionsOf = (medal: number): Mission[] => dal.tploader.guildMissionTpl.getTplListByType(medal);

/** A medal that is not lit yet shows its first mission. */
export const shownLevelOf = (medal: number): number => Math.max(1, dal.guild.checkGuildMadalActive(medal).level);

export const medalName = (medal: number): string => Locale(`factionMedal_medal_type${medal}`);

export const nameWithState = (medal: number, isLit: boolean): string =>
  `${medalName(medal)}(${Locale(isLit ? 'factionMedal_active' : 'factionMedal_unactiveted')})`;

export const progressText = (progress: number, target: number): string =>
  `(${Math.max(0, Math.min(progress, target))}/${target})`;

/** A rich text: what the mission asks, and how far the guild has come. */
export function describeMission(mission: Mission, gap: string, inks: Inks = Ink): string {
  const progress = progressText(dal.guild.getMedalProgressById(mission.id()), mission.guildTarget());
  const ink = dal.guild.checkGuildMedalFinishState(mission.id()) ? inks.DONE : inks.SHORT;
  return `${escapeRichText(LocaleDesc(mission.desc()))}${gap}<color=#${ink.toString(16).padStart(6, '0')}>${progress}</color>`;
}

export function showClaimTip(label: Label, mission: Mission, inks: Inks = Ink): void {
  const isDue = dal.mission.getTaskById(mission.id(), TaskEnum.GUILD_ACTIVE_BADGE)?.isClaimable;
  label.text = Locale(isDue ? 'factionMedal_tips_finish' : 'factionMedal_tips_unfinished');
  label.color = isDue ? inks.DONE : inks.SHORT;
}

/** Empty for a rule that the table lacks. */
export const privilegeLines = (mission: Mission): string[] =>
  Array.from(mission.privilegeArray() ?? [], id => {
    const rule = dal.tploader.contractRuleTpl.getRuleForId(id);
    return rule ? LocaleDesc(rule.desc()) : '';
  });

function prizeOf(mission: Mission): string {
  if (mission.typeRewards() === MedalPrize.PRIVILEGE) return privilegeLines(mission)[0] ?? '';
  const [first] = elements(mission, 'rewards');
  const prefix = Locale(mission.typeRewards() === MedalPrize.BOX ? 'faction.madal.text.3' : 'faction.madal.text.4');
  return first ? `${prefix}${iconOf(first).name}*${first.num()}` : '';
}

export const prizeLine = (mission: Mission, isDone: boolean): string =>
  LocaleFormat(isDone ? 'faction.madal.text.2' : 'faction.madal.text.1', prizeOf(mission));
