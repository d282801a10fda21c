import { space } from '#art/theme';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Locale, LocaleDesc } from '#core/text/Locale';
import { sumOfRows } from '#core/text/rewards';
import { Box, Column, type Label, type Node, prefab, type Ref, Row, Sprite } from '#engine';
import { EGuiGuFreelyGiftType } from '#enums';
import { PriceButton } from '#ui/items/gifts';
import { OFFER_PICTURE } from '#ui/items/lines';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import type { MeskButton } from '#ui/kit/button/MeskButton';
import { Heading, Inset, outlined, Popup, SecondaryButton, Text, Title } from '#ui/kit/look';
import type { GiftPriceTextComp } from '#ui/kit/widgets/GiftPriceTextComp';
import { RecordWindow } from '../../frame';
import { buyGift, passOf, priceOf } from '../../lists';
import type { PassActivityInfo } from '../../records';
import { waitingRewards } from './levels';
import type { PassLook } from './PassLook';

const LINE_WIDTH = 450;

/** Claims all that is due in a passport, and sells its advanced line. It stays open for what the purchase unlocks. */
export class PassportClaimWindow extends RecordWindow<PassActivityInfo> {
  title!: Label;
  pitchText!: Label;
  normal!: RewardRow;
  noNormal!: Node;
  advanced!: RewardRow;
  noAdvanced!: Node;
  offerNode!: Node;
  whole!: RewardRow;
  drawBtn!: MeskButton;
  price!: GiftPriceTextComp;

  protected get record(): PassActivityInfo {
    return this.initData;
  }

  private get pass(): tpl.GuiGuFreelyGift {
    return passOf(this.initData.actId, EGuiGuFreelyGiftType.HIGH_PASSPORT);
  }

  onClick_BtnDraw(): void {
    dal.activity.GgzhTreasureAwardReq(this.initData.actId);
    this.leave();
  }

  onClick_BtnAdvance(): void {
    buyGift(this.pass);
  }

  protected override showRecord(record: PassActivityInfo): void {
    const { normal, advanced } = waitingRewards(record);
    this.title.text = LocaleDesc(this.pass.name());
    this.normal.show(normal);
    this.noNormal.active = normal.length === 0;
    this.advanced.show(advanced, { locked: !record.hasPass });
    this.noAdvanced.active = advanced.length === 0;
    this.drawBtn.grayscale = !record.hasPassportAward;
    this.offerNode.active = !record.hasPass;
    this.price.node.active = !record.hasPass;
    if (record.hasPass) this.pitchText.text = Locale('gui.gu.passport.unlock.text.2');
    else this.showOffer(record);
  }

  private showOffer({ levels }: PassActivityInfo): void {
    const advanced = levels.flatMap(level => elements(level, 'highReward'));
    this.whole.show(sumOfRows([...elements(this.pass, 'giftReward'), ...advanced]));
    this.price.updateView(priceOf(this.pass));
  }
}

const line = (name: string, bind: Ref<RewardRow>, bindEmpty: Ref<Node>) => (
  <Inset padding={8}>
    <Box height={80}>
      <Rewards name={name} bind={bind} width={LINE_WIDTH} justify="center" />
      <Text bindNode={bindEmpty} text="#passport.nothing" size="small" tone="faint" />
    </Box>
  </Inset>
);

/** The default export of the window's file. */
export const passportClaimWindow = ({ claim }: PassLook) =>
  prefab(PassportClaimWindow, f => (
    <Popup bindTitle={f.title} gap={space.tight}>
      <Sprite picture={claim.picture()} {...OFFER_PICTURE}>
        <Title
          bind={f.pitchText}
          text={`#${claim.pitch}`}
          size="heading"
          tone="light"
          {...outlined}
          wrap={true}
          left={24}
          width={250}
          centerY={0}
        />
      </Sprite>
      <Heading text={`#${claim.normalText}`} />
      {line('Normal', f.normal, f.noNormal)}
      <Heading text={`#${claim.advancedText}`} />
      {line('Advanced', f.advanced, f.noAdvanced)}
      <Column bindNode={f.offerNode} gap={space.tight} align="center">
        <Text text="#passport.whole" size="small" tone="soft" />
        <Rewards name="Whole" bind={f.whole} scale={0.6} width={LINE_WIDTH} justify="center" />
      </Column>
      <Row justify="center" gap={space.medium} padding={[space.small, 0, space.small, 0]}>
        <SecondaryButton name="BtnDraw" bind={f.drawBtn} text="#xiulianrizhi_game_8" />
        <PriceButton name="BtnAdvance" bind={f.price} />
      </Row>
    </Popup>
  ));
