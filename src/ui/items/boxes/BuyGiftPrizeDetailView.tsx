import { getRoleQualityColor } from '#art/roleColors';
import { color, space } from '#art/theme';
import { Locale } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Button, Column, Component, Grid, type Label, type Node, prefab, Row, Sprite } from '#engine';
import { Alert } from '#ui/kit/alert';
import { Answers, Inset, Popup, Text, TipsCard, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { chosenMark, Icon, type ItemIcon, shineOf } from '../icon';
import { art } from '../icon/art';
import { iconOfPrize, type Prize } from './Prize';

/** One prize to pick. */
export class BuyGiftPrizeDetailItemIcon extends Component {
  itemIcon!: ItemIcon;
  selectFlag!: Sprite;
  button!: Button;
  info!: Prize;

  init(prize: Prize, onTap: (cell: BuyGiftPrizeDetailItemIcon) => void): void {
    this.info = prize;
    const record = iconOfPrize(prize);
    this.itemIcon.updateView(record);
    this.selectFlag.picture = chosenMark(record);
    this.updateSelectFlag(false);
    this.button.onClick = () => onTap(this);
  }

  updateSelectFlag(isSelected: boolean): void {
    this.selectFlag.node.active = isSelected;
  }
}

const prizeItemPre = prefab(BuyGiftPrizeDetailItemIcon, f => (
  <Button bind={f.button} width={88} height={88}>
    <Icon bind={f.itemIcon} scale={0.7} />
    <Sprite bind={f.selectFlag} width={87} height={87}>
      <Sprite picture={art.tick()} right={-4} top={-4} width={36} />
    </Sprite>
  </Button>
));

export interface PrizeChoice {
  readonly reward: readonly Prize[];
  /** Sends the choice and closes the picker. */
  readonly clickCallBack: (idx: number) => unknown;
}

/** Lets the player pick one of a day's prizes. */
export class BuyGiftPrizeDetailView extends UIBaseWindow<PrizeChoice> {
  topItemIcon!: ItemIcon;
  propItemName!: Label;
  descroption!: Label;
  emptyNode!: Node;
  itemDetailView!: Node;
  prizeContainer!: Node;
  private _selected: BuyGiftPrizeDetailItemIcon | undefined;

  onClick_BtnSureChange(): void {
    if (this._selected) this.initData.clickCallBack(this._selected.info.idx);
    else Alert.show(Locale('buy_gift_no_change_tip'));
  }

  protected override initView(): void {
    const prizes = this.initData.reward;
    this.showOnTop(prizes[0]);
    UpdateLayoutItemList(this.prizeContainer, prizeItemPre, prizes, (node, prize) => {
      node.name = `prize${prize.idx}`;
      node.getComponent(BuyGiftPrizeDetailItemIcon)!.init(prize, cell => this.select(cell));
    });
  }

  private select(cell: BuyGiftPrizeDetailItemIcon): void {
    this._selected?.updateSelectFlag(false);
    this._selected = cell;
    cell.updateSelectFlag(true);
    this.emptyNode.active = false;
    this.itemDetailView.active = true;
    this.showOnTop(cell.info);
  }

  private showOnTop(prize: Prize): void {
    const icon = iconOfPrize(prize);
    icon.resetOptions({ effectInfo: shineOf(icon) });
    this.topItemIcon.updateView(icon);
    this.propItemName.text = icon.name;
    this.propItemName.color = getRoleQualityColor(icon.localQuality);
    this.descroption.text = icon.description;
  }
}

export const changeDetail = prefab(BuyGiftPrizeDetailView, f => (
  <Popup title="#box.pickTitle">
    <TipsCard padding={26}>
      <Row gap={space.medium} height={136}>
        <Icon bind={f.topItemIcon} />
        <Text bindNode={f.emptyNode} text="#box.pickHint" color={color.paperEdge} grow={1} />
        <Column bindNode={f.itemDetailView} gap={space.tight} grow={1} active={false}>
          <Title bind={f.propItemName} size="heading" />
          <Text bind={f.descroption} size="small" tone="white" height={84} overflow="shrink" />
        </Column>
      </Row>
    </TipsCard>
    <Inset>
      <Grid bindNode={f.prizeContainer} gap={2} justify="center" />
    </Inset>
    <Answers name="BtnSureChange" />
  </Popup>
));
