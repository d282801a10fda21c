import { setBattleConfigLegendArena } from '#battle/fightTypes/legendArena';
import { dal } from '#core/dal';
import type { Component } from '#engine';
import { EFightType, EHeadResType, EWindowType } from '#enums';
import { WindowKit } from '#ui/kit/WindowKit';
import { withLineUpOf } from '../shared/withLineUpOf';
import { LEGEND_TICKETS } from './rules';

export const TICKET = EHeadResType.BOUNTY_ORDER;

export function openTickets(): void {
  const dailyLimit = dal.tploader.recoverResourceTpl.getTplById(LEGEND_TICKETS)?.max() ?? 0;
  WindowKit.instance.OpenWindow(EWindowType.ARENA_LEGEND_TICKET, {
    rowId: LEGEND_TICKETS,
    dailyLimit,
    staysOpen: true,
  });
}

export const canPayChallenge = (): boolean =>
  dal.legendArena.getHaveFreeChallenge() || dal.general.getResourceAmountByType(TICKET) > 0;

/** Opens the grade's defence teams, only to be saved. */
export const arrangeDefence = (grade: number): void =>
  dal.battle.openBattle(EFightType.TYPE_LEGEND_ARENA, setUp =>
    setBattleConfigLegendArena(setUp, grade, false, { param: grade }),
  );

interface Challenge {
  readonly playerId: number;
  /** The `id` of the record that a revenge is for. */
  readonly recordId?: number;
  readonly skip?: boolean;
}

/** Opens the own attack teams against the opponent's defence. */
export function openChallenge({ skip = false, ...opponent }: Challenge, owner: Component): void {
  const grade = dal.legendArena.signUpGrade;
  withLineUpOf(opponent.playerId, dal.legendArena.GetFormationByType(grade, false), owner, enemies =>
    dal.battle.openBattle(EFightType.TYPE_LEGEND_ARENA, setUp =>
      setBattleConfigLegendArena(setUp, grade, true, { ...opponent, param: grade }, skip, enemies),
    ),
  );
}
