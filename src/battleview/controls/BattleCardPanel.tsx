import type { BattleRoleInfo } from '#battle/flow/BattleRoleInfo';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Component, prefab, Row } from '#engine';
import type { BattleWindow } from '../scene/BattleWindow';
import { BattleCardItem, battleCardItem } from './BattleCardItem';

/** A card for each own fighter. */
export class BattleCardPanel extends Component {
  private readonly _allCardItemMap = new Map<number, BattleCardItem>();

  initView(window: BattleWindow, fighters: readonly BattleRoleInfo[]): void {
    this._allCardItemMap.clear();
    UpdateLayoutItemList(this.node, battleCardItem, fighters, (node, fighter) => {
      const card = node.getComponent(BattleCardItem)!;
      node.name = `Card${fighter.grid}`;
      card.initView(fighter, window);
      this._allCardItemMap.set(fighter.grid, card);
    });
  }

  getRoleCardItem(grid: number): BattleCardItem | undefined {
    return this._allCardItemMap.get(grid);
  }

  clear(): void {
    for (const card of this._allCardItemMap.values()) card.node.destroy();
    this._allCardItemMap.clear();
  }
}

export const battleCardPanel = prefab(BattleCardPanel, () => <Row gap={6} />);
