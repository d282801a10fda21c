import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Locale } from '#core/text/Locale';
import { clamp } from '#engine';
import type { LjtRecordInfo, LjtRecordSide } from '#protocol/fight';
import type { LjtGuildInfo } from '#protocol/lunjiantai';
import type { HeadParams, PlayerHead } from '#ui/people/PlayerHead';
import { isRobot, shownName } from '#ui/people/shownName';
import type { Duelist } from '../duel/DuelBar';
import { activityNeeded, ELjtState } from './rules';

const FIRST_ROBOT = 1_000_000_000;
const Opacity = { STANDING: 255, FALLEN: 95 } as const;

export const nameOf = (player: Parameters<typeof shownName>[0]): string => shownName(player, FIRST_ROBOT);

/** A tap opens the player's card; a robot has none. */
export function showHead(head: PlayerHead, player: HeadParams): void {
  if (isRobot(player.playerId, FIRST_ROBOT)) head.updateView(player);
  else head.showWithCard(player);
}

export const playerOf = ({ info }: LjtRecordSide) => ({ ...info!, playerId: info!.unitId });

export const winnerFirst = ({ attWin, attacker, defender }: LjtRecordInfo): [LjtRecordSide, LjtRecordSide] =>
  attWin ? [attacker!, defender!] : [defender!, attacker!];

export const dimmedUnless = (isStanding: boolean): number => (isStanding ? Opacity.STANDING : Opacity.FALLEN);

export const gradeName = (grade: number): string => Locale(`lun_jian_feng_stage_name_${grade}`);
export const gradeIcon = (grade: number): string => PathConfig.Ljf_Rank_Icon.setValues(grade);

export const duelistOf = ({ gid, name, bannerId, score }: LjtGuildInfo): Duelist => ({
  guildId: gid,
  name,
  bannerId,
  score,
});

/** The guild's points, as far as they count for taking part. Who has an opponent is in, and may spend them. */
export function activity() {
  const needed = activityNeeded(dal.tploader);
  const shown = clamp(dal.guild.myGuildInfo?.boom ?? 0, 0, needed);
  const hasOpponent = (dal.lunjiantai.ljtInfo?.ginfo.length ?? 0) > 1;
  return { shown, needed, isEnough: hasOpponent || shown >= needed };
}

export function canEnrol(): boolean {
  const { ljtInfo } = dal.lunjiantai;
  return ljtInfo?.state === ELjtState.ENROLMENT && !ljtInfo.isEnrolled && activity().isEnough;
}

/** Stands above the countdown, on the guild's mountain too. */
export function headlineOf(state: ELjtState): string {
  if (state === ELjtState.BATTLE) return Locale('lunjiantai.main.tips7');
  return Locale(
    state === ELjtState.ENROLMENT && activity().isEnough ? 'lunjiantai.main.tips6' : 'lunjiantai.main.tips5',
  );
}
