import { LoadingView } from '#app/LoadingView';
import type { BattleInfo } from '#battle/flow/BattleInfo';
import { drawAhead, type FightCast } from '../display/drawAhead';

function castOf({ allRoleMap, battleBeginMsg: { rolelist, otherRolelist } }: BattleInfo): FightCast {
  const skills = [...rolelist, ...otherRolelist].flatMap(({ spellId, passiveskill }) =>
    [spellId ?? [], passiveskill].flat(),
  );
  return {
    roleIds: Array.from(allRoleMap.values(), role => role.roleId),
    skillIds: skills.map(({ skillId }) => skillId),
  };
}

/** Has a wave's figures and effects drawn before it is seen. The loading view covers only the battle's first wave. */
export class BattlePreload {
  private isCovering = false;

  cover(): void {
    this.isCovering = true;
    LoadingView.Show({ isRandom: true });
    LoadingView.UpdateProgress(0);
  }

  uncover(): void {
    if (this.isCovering) LoadingView.Hide();
    this.isCovering = false;
  }

  /** Never fails: what cannot be loaded is left out when its turn comes. */
  load(info: BattleInfo): Promise<void> {
    return drawAhead(castOf(info), share => this.isCovering && LoadingView.UpdateProgress(100 * share));
  }
}
