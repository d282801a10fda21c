import { piece } from '#art/pieces';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { Button, Component, type Label, Nested, type Node, prefab, type Sprite } from '#engine';
import { EWindowType } from '#enums';
import type { RewardItemInfo } from '#protocol/records';
import { Answers, ListRow, Popup, Text, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';
import { SAVE_SLOTS } from '../rules';
import { type BatchIcons, batchIcons } from './BatchIcons';
import type { PoolData } from './openPool';

const FREE_OPACITY = 178;

export class EndlessTowerRecruitDrawSelectItem extends Component {
  ground!: Sprite;
  button!: Button;
  titleLabel!: Label;
  icons!: BatchIcons;
  tipsLabel!: Node;

  updateView(slot: number, batch: readonly RewardItemInfo[] | undefined, isSelected: boolean): void {
    this.ground.path = isSelected ? piece.row.selected : piece.row.plain;
    this.node.opacity = batch ? 255 : FREE_OPACITY;
    this.titleLabel.text = LocaleFormat('endlessTower.recruit.select.save2', slot);
    this.icons.node.active = batch !== undefined;
    this.icons.show(batch);
    this.tipsLabel.active = !batch;
  }
}

const slotItem = prefab(EndlessTowerRecruitDrawSelectItem, f => (
  <ListRow bindGround={f.ground} width={520} height={172} padding={[0, 14, 4, 14]}>
    <Button name="BtnClick" bind={f.button} width={92} height={150}>
      <Title bind={f.titleLabel} size="heading" wrap={false} />
    </Button>
    <Nested of={batchIcons} bind={f.icons} grow={1} />
    <Text bindNode={f.tipsLabel} text="#endlessTower.recruit.select.null" tone="soft" align="center" grow={1} />
  </ListRow>
));

/** Which of the saved batches is to be claimed? */
export class EndlessTowerRecruitDrawSelectWindow extends UIBaseWindow<PoolData> {
  slots: EndlessTowerRecruitDrawSelectItem[] = [];
  private _slot = 1;

  onClick_BtnOk(): void {
    const kit = WindowKit.instance;
    const callback = () => kit.CloseWindow(EWindowType.ENDLESS_TOWER_RECRUIT);
    this.close();
    kit.OpenWindow(EWindowType.ENDLESS_TOWER_RECRUIT_DRAW, { ...this.initData, saveIdx: this._slot, callback });
  }

  protected override initView(): void {
    this.select(1);
  }

  private select(chosen: number): void {
    const { recruitsMap } = dal.endlessTower.getPool(this.initData.endlessType);
    this._slot = chosen;
    for (const [index, item] of this.slots.entries()) {
      const slot = index + 1;
      item.updateView(slot, recruitsMap.get(slot), slot === chosen);
      item.button.onClick = () => recruitsMap.has(slot) && this.select(slot);
    }
  }
}

export default prefab(EndlessTowerRecruitDrawSelectWindow, f => (
  <Popup title="#endlessTower.recruit.draw.title" width={610}>
    {Array.from({ length: SAVE_SLOTS }, (_, index) => (
      <Nested of={slotItem} name={`Slot${index + 1}`} bind={f.slots.each} />
    ))}
    <Answers name="BtnOk" />
  </Popup>
));
