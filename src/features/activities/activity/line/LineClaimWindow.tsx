import { space } from '#art/theme';
import { LocaleDesc, LocaleFormat } from '#core/text/Locale';
import { type Label, type Node, prefab, Row } from '#engine';
import { PriceButton } from '#ui/items/gifts';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { Heading, Inset, Popup, SecondaryButton, Text } from '#ui/kit/look';
import type { GiftPriceTextComp } from '#ui/kit/widgets/GiftPriceTextComp';
import { ActivityPopup } from '../frame/ActivityPopup';
import { buyGift, priceOf } from '../lists/buying';
import type { LineClaimData } from './PaidLine';

/** Shows both rewards of a day or a row: the player takes the free one, or buys the pass first. */
export class LineClaimWindow extends ActivityPopup<LineClaimData> {
  title!: Label;
  free!: RewardRow;
  paid!: RewardRow;
  passText!: Label;
  normalBtnNode!: Node;
  giftPriceTextComp!: GiftPriceTextComp;

  protected get runId(): number {
    return this.initData.pass.activityId();
  }

  protected override start(): void {
    const { title, free, paid, isBought, pass } = this.initData;
    this.title.text = title;
    this.free.show(free.things, { hadDraw: free.isClaimed });
    this.paid.show(paid.things, { hadDraw: paid.isClaimed, locked: !isBought });
    this.passText.text = LocaleFormat(isBought ? 'activity.passHeld' : 'activity.passOpens', LocaleDesc(pass.name()));
    this.normalBtnNode.active = !isBought;
    if (isBought) this.showAsClaim();
    else this.giftPriceTextComp.updateView(priceOf(pass));
  }

  onClick_BtnNormal(): void {
    this.initData.claim();
    this.leave();
  }

  onClick_BtnAdvance(): void {
    if (this.initData.isBought) this.onClick_BtnNormal();
    else buyGift(this.initData.pass, { onSent: () => this.leave() });
  }

  private showAsClaim(): void {
    const plain = { showDiscountIcon: false, showOriginal: false };
    this.giftPriceTextComp.updateView(0, { currentTextI18nKey: 'xianyuanbang_game_91', ...plain });
  }
}

export default prefab(LineClaimWindow, f => (
  <Popup bindTitle={f.title} gap={space.small}>
    <Heading text="#lines.free" />
    <Inset>
      <Rewards name="Free" bind={f.free} justify="center" />
    </Inset>
    <Heading text="#lines.paid" />
    <Inset>
      <Rewards name="Paid" bind={f.paid} justify="center" />
    </Inset>
    <Text bind={f.passText} size="small" tone="soft" align="center" />
    <Row justify="center" gap={space.medium} padding={[space.tight, 0, space.small, 0]}>
      <SecondaryButton name="BtnNormal" bindNode={f.normalBtnNode} text="#activity.claimFree" />
      <PriceButton name="BtnAdvance" bind={f.giftPriceTextComp} />
    </Row>
  </Popup>
));
