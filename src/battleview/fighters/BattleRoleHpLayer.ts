import type { BattleRoleInfo } from '#battle/flow/BattleRoleInfo';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Component } from '#engine';
import { BattleBuffItem, battleBuffItem } from './BattleBuffItem';
import { BattleRoleBossHp, type BattleRoleHp, bossHpPre, hpPre } from './BattleRoleHp';
import type { BuffIcon } from './FighterBuffs';

const HEIGHT = 150;
const ICONS = { inRow: 5, most: 10, step: 21 };

/** What stands above a fighter: its bars, and the icons of its buffs. */
export class BattleRoleHpLayer extends Component {
  private _bar: BattleRoleHp | undefined;

  get bar(): BattleRoleHp | undefined {
    return this._bar;
  }

  initView(roleInfo: BattleRoleInfo): void {
    if (roleInfo.maxHp === 0) {
      console.warn('最大血量为0', roleInfo.grid);
      return;
    }
    this.node.y = HEIGHT + roleInfo.lifebarOffsetY;
    this._bar = (roleInfo.isBoss ? bossHpPre : hpPre).make();
    this._bar.initView(roleInfo);
    this.node.addChild(this._bar.node);
  }

  /** Shows or hides the bars. A fallen fighter that may rise has none: they would hang high in the air above it. */
  showBar(isShown: boolean): void {
    if (this._bar) this._bar.node.active = isShown;
  }

  updateHp(): void {
    this._bar?.updateHp();
  }

  updateAnger(): void {
    this._bar?.updateAnger();
  }

  /** Shows the icons of buffs. If there are too many, only the newest. */
  updateBuffLayout(icons: readonly BuffIcon[]): void {
    if (!this._bar) return;
    const inRow = this._bar instanceof BattleRoleBossHp ? ICONS.most : ICONS.inRow;
    UpdateLayoutItemList(this._bar.buffLayout, battleBuffItem, icons.slice(-ICONS.most), (node, icon, index) => {
      node.position = { x: (index % inRow) * ICONS.step, y: Math.floor(index / inRow) * ICONS.step };
      node.getComponent(BattleBuffItem)!.updateView(icon, index);
    });
  }
}
