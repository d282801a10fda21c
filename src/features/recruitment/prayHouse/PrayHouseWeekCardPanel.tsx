import { space } from '#art/theme';
import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { sumOfRows } from '#core/text/rewards';
import { Box, Column, type Node, prefab, whole } from '#engine';
import { EActRewardState, EGuiGuFreelyGiftType, EWindowType } from '#enums';
import { ActivityPanel } from '#features/activities/activity/frame';
import { openPassWindow } from '#features/activities/activity/line';
import { passOf, priceOf } from '#features/activities/activity/lists';
import type { Base_ActivityInfo } from '#features/activities/activity/records';
import { PriceButton } from '#ui/items/gifts';
import { evenTwoLineRow, TwoLineHead, type TwoLineStep } from '#ui/items/lines';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { ListView } from '#ui/kit/list';
import { ListRow, Text, Title } from '#ui/kit/look';
import type { GiftPriceTextComp } from '#ui/kit/widgets/GiftPriceTextComp';
import { art } from './art';

const weekCard = {
  giftType: EGuiGuFreelyGiftType.PRAY_HOUSE_WEEK_CARD,
  passWindow: EWindowType.PRAY_HOUSE_WEEK_CARD,
  picture: art.weekCard,
  pitch: 'prayHouse.weekPitch',
};

const daysOf = ({ actId }: Base_ActivityInfo) => dal.tploader.wishWeeklyCardTpl.getWishTpls(actId);

function offerCard(record: Base_ActivityInfo): void {
  const days = daysOf(record);
  const atOnce = elements(passOf(record.actId, weekCard.giftType), 'giftReward');
  const sumOf = (rows: typeof days) => sumOfRows([...atOnce, ...rows.flatMap(row => elements(row, 'highRewards'))]);
  const past = days.filter(row => row.day() <= record.wkcardInfo.loginDay);
  openPassWindow(record.actId, weekCard, { all: sumOf(days), earned: sumOf(past) });
}

function stepsOf(record: Base_ActivityInfo): TwoLineStep[] {
  const { loginDay, status, pass } = record.wkcardInfo;
  return daysOf(record).map(row => {
    const state = status.find(({ v1 }) => v1 === row.id());
    return {
      label: LocaleFormat('common_index_day', row.day()),
      isReached: row.day() <= loginDay,
      free: { things: elements(row, 'rewards'), isClaimed: state?.v2 === EActRewardState.CLAIMED },
      paid: { things: elements(row, 'highRewards'), isClaimed: state?.v3 === EActRewardState.CLAIMED },
      isBought: pass,
      claim: () => dal.activity.GetWeekCardAwardReq(record.actId),
      offer: () => offerCard(record),
    };
  });
}

/** A little for each day of the run, also where the player stayed away, and more for whoever holds the card. */
export class PrayHouseWeekCardPanel extends ActivityPanel {
  atOnce!: RewardRow;
  price!: GiftPriceTextComp;
  heldMark!: Node;
  listView!: ListView<TwoLineStep>;

  protected override show(record: Base_ActivityInfo): void {
    const card = passOf(record.actId, weekCard.giftType);
    const isHeld = record.wkcardInfo.pass;
    const steps = stepsOf(record);
    this.atOnce.show(elements(card, 'giftReward'), { hadDraw: isHeld });
    this.price.updateView(priceOf(card));
    this.price.node.active = !isHeld;
    this.heldMark.active = isHeld;
    this.listView.InitWithNum(steps.length, steps);
  }

  onClick_BtnCard(): void {
    offerCard(this._record);
  }
}

export const weekCardPanel = prefab(PrayHouseWeekCardPanel, f => (
  <Column {...whole} gap={space.tight}>
    <ListRow kind="first">
      <Title text="#prayHouse.weekGives" size="heading" tone="gold" wrap={false} />
      <Rewards bind={f.atOnce} scale={0.64} />
      <Box grow={1} />
      <PriceButton name="BtnCard" size="small" bind={f.price} />
      <Text name="Held" bindNode={f.heldMark} text="#PayActivity_activity_vip_hasbuy" tone="jade" bold={true} />
    </ListRow>
    <TwoLineHead step="#activity.day" paid="#prayHouse.weekLine" isEven={true} />
    <ListView name="Week" bind={f.listView} m_CellGameObject={evenTwoLineRow} grow={1} />
  </Column>
));
