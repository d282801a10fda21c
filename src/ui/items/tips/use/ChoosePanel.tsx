import { space } from '#art/theme';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { ItemIconParamsInfo } from '#config/values';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { Column, Component, type Label, type Node, prefab } from '#engine';
import { EWindowType } from '#enums';
import { ListView } from '#ui/kit/list';
import { Text } from '#ui/kit/look';
import { WindowKit } from '#ui/kit/WindowKit';
import { type Choice, itemChooseItems } from '../../cells/ItemChooseItems';
import { tipsRequest } from '../../TipsRequest';

const COLUMNS = 5;
/** Part of a row more tells that the list goes on. */
const ROWS_IN_VIEW = 2.3;

/** The things in a box with a choice. It keeps what is ticked, since its cells serve many things in turn. */
export class ChoosePanel extends Component {
  chooseList!: ListView<Choice, ReadonlySet<number>>;
  countLabel!: Label;
  private _onTick: (() => void) | undefined;
  private _chooseMax = 0;
  private readonly _chosen = new Set<number>();

  get chosenIds(): number[] {
    return [...this._chosen];
  }

  get isComplete(): boolean {
    return this._chosen.size >= this._chooseMax;
  }

  /** `onTick` hears of every tap on a tick box. */
  offer(pack: tpl.GoodsGiftPackTpl, onTick: () => void): void {
    const { chooseList } = this;
    const chooseMax = pack.selectCount();
    const choices = elements(pack, 'goods').map(tpl => ({ tpl, chooseMax, cb: () => this.tick(tpl.id()) }));
    this._chooseMax = chooseMax;
    this._onTick = onTick;
    this.node.active = true;
    chooseList.node.height = Math.min(Math.ceil(choices.length / COLUMNS), ROWS_IN_VIEW) * chooseList.cellSize.height;
    chooseList.InitCallBackParam({ target: this, OnItemClick: (cell, at) => onClickChooseItem(cell, choices[at].tpl) });
    chooseList.InitWithNum(choices.length, choices, this._chosen);
    this.showCount();
  }

  /** With one to choose a new tick replaces the old one; with more, a tick too many is not taken. */
  private tick(id: number): void {
    if (!this._chosen.delete(id)) {
      if (this._chooseMax === 1) this._chosen.clear();
      if (!this.isComplete) this._chosen.add(id);
    }
    this.chooseList.UpdateList();
    this.showCount();
    this._onTick?.();
  }

  private showCount(): void {
    this.countLabel.text = LocaleFormat('bag.chosen', this._chooseMax, this._chosen.size);
  }
}

function onClickChooseItem(cell: Node, goods: tpl.RewardInfo): void {
  const role = dal.tploader.roleTpl.getRoleTpl(goods.id());
  if (role) WindowKit.instance.OpenWindow(EWindowType.RECRUIT_ROLE_INFO, { config: role });
  else dal.goods.openItemTips(tipsRequest(new ItemIconParamsInfo(goods.type(), goods.id()), cell.worldPosition));
}

export const choosePanel = prefab(ChoosePanel, f => (
  <Column gap={space.tight}>
    <Text bind={f.countLabel} tone="gold" bold={true} align="center" />
    <ListView
      name="choices"
      bind={f.chooseList}
      m_CellGameObject={itemChooseItems}
      m_Row={COLUMNS}
      m_SpacingBetween={space.tight}
    />
  </Column>
));
