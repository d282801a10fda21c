import type { FightEndRequest, FightService } from '#protocol/fight';

type Report = Pick<
  FightService,
  'BattleRoundFrame' | 'MultiBattleRoundFrame' | 'FightEndRequest' | 'MultiFightEndRequest'
>;

const RoundsPerFrame = 2;

/** Sends the rounds of a wave in small frames, then its end. A battle of a single wave has the wave number 0. */
export function reportWave(service: Report, end: Omit<FightEndRequest, 'wave'>, wave: number): void {
  const { fighttype: battleType, round: rounds } = end;
  const entries = rounds?.round ?? [];
  let at = 0;
  do {
    const round = entries.slice(at, at + RoundsPerFrame);
    if (wave > 0) service.MultiBattleRoundFrame({ wave, round, battleType });
    else service.BattleRoundFrame({ round, battleType });
    at += RoundsPerFrame;
  } while (at < entries.length);

  const last = { ...end, wave, round: { ...rounds, round: [] } };
  if (wave > 0) service.MultiFightEndRequest({ battleEnds: [last], battleType });
  else service.FightEndRequest(last);
}
