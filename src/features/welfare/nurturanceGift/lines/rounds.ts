import type { tpl } from '#config/schema';

type Row = Pick<tpl.LimitTaskTpl, 'beforeId'>;

/** A round is a run of rows with the same `beforeId`. */
export function roundsOf<Task extends Row>(rows: readonly Task[]): Task[][] {
  const rounds: Task[][] = [];
  for (const row of rows) {
    const last = rounds.at(-1);
    if (last?.[0].beforeId() === row.beforeId()) last.push(row);
    else rounds.push([row]);
  }
  return rounds;
}

/** The first round with something left, or else the last one; numbered from 1. */
export function currentRound<Task extends Row>(rows: readonly Task[], isClaimed: (row: Task) => boolean) {
  const rounds = roundsOf(rows);
  const open = rounds.findIndex(round => !round.every(isClaimed));
  const number = open >= 0 ? open + 1 : rounds.length;
  return { number, rows: rounds.at(number - 1) ?? [] };
}
