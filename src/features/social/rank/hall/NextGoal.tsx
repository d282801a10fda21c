import { space } from '#art/theme';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Column, type Label, Nested, type Node, prefab } from '#engine';
import type { ERankType } from '#enums';
import { GuideSpot } from '#ui/guide';
import { ListRow, SmallButton, SmallPrimaryButton, Text } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { type GoalPrizes, goalPrizes } from '../rewards/GoalPrizes';
import { firstReachText, ownDistanceText } from '../rewards/goalTexts';
import { openReachers } from '../rewards/openReachers';

/** The reach reward of a list that can be claimed, or else the one to aim at. */
export class NextGoal extends UIBasePanel {
  firstText!: Label;
  distance!: Label;
  prizes!: GoalPrizes;
  drawBtn!: Node;
  detailBtn!: Node;
  private _goal: tpl.RankRewardTpl | undefined;

  /** When all goals are passed, the last one stays. */
  show(type: ERankType): void {
    const last = dal.rank.getRewardRows(type).at(-1);
    const goal = dal.rank.getNextReward(type) ?? last;
    this._goal = goal;
    this.node.active = goal !== undefined;
    if (!goal || !last) return;
    const own = dal.rank.getRankInfo(type)?.my?.value ?? 0;
    this.firstText.text = firstReachText(goal);
    this.distance.text = own >= last.param() ? Locale('rank.passedAll') : ownDistanceText(goal, own);
    this.prizes.show(goal);
    this.drawBtn.active = dal.rank.getClaimableReward(type) !== undefined;
    this.detailBtn.active = !this.drawBtn.active;
  }

  onClick_BtnDraw(): void {
    dal.rank.receiveRankRewardRequestV2(this._goal!.id());
  }

  onClick_BtnDetail(): void {
    openReachers(this._goal!);
  }
}

export const nextGoal = prefab(NextGoal, f => (
  <ListRow height={136} gap={space.small} padding={[0, 16, 4, 22]}>
    <Column grow={1} gap={space.tight}>
      <Text bind={f.firstText} tone="cinnabar" bold={true} height={30} wrap={false} overflow="shrink" />
      <Text bind={f.distance} size="small" tone="soft" />
    </Column>
    <Nested of={goalPrizes} bind={f.prizes} />
    <SmallPrimaryButton name="BtnDraw" bindNode={f.drawBtn} text="#rank.claim" add={<GuideSpot of="rankClaim" />} />
    <SmallButton name="BtnDetail" bindNode={f.detailBtn} text="#rank.watch" />
  </ListRow>
));
