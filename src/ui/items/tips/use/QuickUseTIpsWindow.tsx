import { piece } from '#art/pieces';
import { space, textSize } from '#art/theme';
import { ItemIconParamsInfo } from '#config/values';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { Box, Column, type Label, prefab, RichText, Row, Sprite } from '#engine';
import { EHeadResType } from '#enums';
import { Inset, Popup, PrimaryButton, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';
import { Icon, type ItemIcon, pictureOf } from '../../icon';

export interface QuickUse {
  /** The material that is short, and by how many. */
  readonly needItemId: number;
  readonly needNum: number;
  /** What stands in for it, and how many of that it takes. */
  readonly useItemId: number;
  readonly exchangeNum: number;
  readonly onOK?: () => unknown;
}

/** Asks whether another item is to stand in for a material that is short. */
export class QuickUseTIpsWindow extends UIBaseWindow<QuickUse> {
  question!: Label;
  itemIcon!: ItemIcon;
  countLabel!: Label;
  costImg!: Sprite;
  costLabel!: RichText;

  static open(data: QuickUse): void {
    WindowKit.instance.PushView(quickUse, data);
  }

  onClick_BtnUse(): void {
    this.initData.onOK?.();
    this.leave();
  }

  protected override initView(): void {
    const { needItemId, needNum, useItemId, exchangeNum } = this.initData;
    const needed = new ItemIconParamsInfo(EHeadResType.GOODS, needItemId, 1, { scale: 0.7, canTouch: true });
    const spent = new ItemIconParamsInfo(EHeadResType.GOODS, useItemId);
    const owned = dal.goods.getGoodsAmount(useItemId);
    this.question.text = LocaleFormat('tips.standIn', needed.name, spent.name);
    this.itemIcon.updateView(needed);
    this.countLabel.text = `${needNum}/${needNum}`;
    this.costImg.path = pictureOf(spent);
    this.costLabel.text = `<color=#495379><color=#119656>${exchangeNum}</color>/${owned}</color>`;
  }
}

export const quickUse = prefab(QuickUseTIpsWindow, f => (
  <Popup title="#tips.quickUse" width={520}>
    <Text bind={f.question} align="center" lineHeight={32} />
    <Inset padding={space.medium}>
      <Row gap={space.large} justify="center">
        <Column gap={space.tight} align="center">
          <Box width={78} height={78}>
            <Sprite bind={f.costImg} width={78} height={78} />
          </Box>
          <RichText name="cost" bind={f.costLabel} fontSize={textSize.body} bold={true} />
        </Column>
        <Sprite path={piece.mark.next} />
        <Column gap={space.tight} align="center">
          <Icon bind={f.itemIcon} scale={0.7} />
          <Text bind={f.countLabel} bold={true} />
        </Column>
      </Row>
    </Inset>
    <PrimaryButton name="BtnUse" text="#bag.use" />
  </Popup>
));
