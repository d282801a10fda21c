import type { tpl } from '#config/schema';
import type { TableSet } from '#config/TableSet';
import { parseRewardItem, type RewardItem } from '#core/text/rewards';

// The sword peak's rules, read alike by client and server.

/** The points with which everybody begins. */
export const FIRST_SCORE = 1000;
/** The wins of a round that earn a box. */
export const WIN_BOXES: readonly number[] = [3, 5];
export const ROUND_WINS = 5;
/** In spirit stones, for new opponents before they are free. */
export const REFRESH_PRICE = 20;

const NUMERALS = 3;

export interface BoxProgress {
  readonly prizeWinTime: number;
  readonly receiveWins: readonly number[];
}

export const isBoxWaiting = ({ prizeWinTime, receiveWins }: BoxProgress, boxes = WIN_BOXES): boolean =>
  boxes.some(wins => prizeWinTime >= wins && !receiveWins.includes(wins));

/** A score that no grade holds has the highest one. */
export function gradeOfScore({ lunJianFengGradeTpl }: TableSet, score: number): tpl.ArenaGradeTpl {
  const grades = [...lunJianFengGradeTpl.getAllDictMap().values()];
  const holding = grades.find(grade => grade.minScore() <= score && score <= grade.maxScore());
  return holding ?? grades.toSorted((a, b) => b.maxScore() - a.maxScore())[0];
}

/** Numerals count down within a tier and start again: III, II, I, III. */
export function numeralOf({ lunJianFengGradeTpl }: TableSet, grade: tpl.ArenaGradeTpl): string {
  const position = lunJianFengGradeTpl
    .getGradeListForQuality(grade.quality())
    .findIndex(other => other.grade() >= grade.grade());
  return 'I'.repeat(NUMERALS - (position % NUMERALS));
}

/** From 0 to 1. The lowest grade counts from where everybody begins. */
export function shareOfGrade(grade: tpl.ArenaGradeTpl, score: number): number {
  const base = grade.minScore() || Math.min(score, FIRST_SCORE);
  return Math.min(1, (score - base) / (grade.maxScore() - base));
}

export function boxReward(grade: tpl.ArenaGradeTpl, wins: number): RewardItem[] {
  const entries = (grade.winTimesReward() ?? '').split('|').map(entry => entry.split('='));
  const entry = entries.find(([count]) => Number(count) === wins);
  return entry ? [parseRewardItem(entry[1])] : [];
}
