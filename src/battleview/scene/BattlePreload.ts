import { LoadingView } from '#app/LoadingView';
import type { BattleInfo } from '#battle/flow/BattleInfo';
import { type Component, engine, type Picture, type Timer } from '#engine';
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

/** Seconds for which a ground may be seen empty. */
const PATIENCE = 0.5;

/** Has a wave's figures and effects drawn before it is seen. The loading view covers only the battle's first wave. */
export class BattlePreload {
  private isCovering = false;
  private delay: Timer | undefined;

  /** Where the line-up has shown the ground, the fight goes on from there. */
  coverLate(window: Component, ground: Picture | undefined): void {
    if (ground && engine.assets.makeReady(ground)) this.delay = window.after(PATIENCE, () => this.cover());
    else this.cover();
  }

  uncover(): void {
    this.delay?.stop();
    if (this.isCovering) LoadingView.Hide();
    this.isCovering = false;
  }

  /** Never fails: what cannot be loaded is left out when its turn comes. */
  load(info: BattleInfo): Promise<void> {
    return drawAhead(castOf(info), share => this.isCovering && LoadingView.UpdateProgress(100 * share));
  }

  private cover(): void {
    this.isCovering = true;
    LoadingView.Show({ isRandom: true });
    LoadingView.UpdateProgress(0);
  }
}
