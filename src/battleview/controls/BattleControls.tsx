import { Component, Fill, prefab } from '#engine';
import type { BattleWindow } from '../scene/BattleWindow';

/** All that the player can tap during a fight. */
export class BattleControls extends Component {
  initView(_window: BattleWindow): void {}
  clear(): void {}
  updateRoleCard(_grid: number): void {}
  updateJointAnger(_grid: number, _anger: number): void {}
  triggerJoinSkill(_grid: number): void {}
  showControls(_isShown: boolean): void {}
}

export const battleControls = prefab(BattleControls, () => <Fill />);
