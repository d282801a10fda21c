import { color, space, textSize } from '#art/theme';
import { dal } from '#core/dal';
import { UserDefault } from '#core/storage/UserDefault';
import { Locale, LocaleDesc, LocaleFormat } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, Button, Column, Fill, Nested, type Node, prefab, RichText, Row, Sprite, whole } from '#engine';
import { EWindowType } from '#enums';
import { DrawButtons } from '#features/activities/activity/draws/DrawButtons';
import { ActivityPanel } from '#features/activities/activity/frame';
import { Alert } from '#ui/kit/alert';
import { ESoundType } from '#ui/kit/ESoundType';
import { CostRow, GlyphButton, TouchWall } from '#ui/kit/look';
import { playSound } from '#ui/kit/playSound';
import { WindowKit } from '#ui/kit/WindowKit';
import { ticketsOf } from '../../recruit/rules/draws';
import type { DrawCost } from '../../recruit/views/DrawCost';
import { art } from '../art';
import { guaranteeOf, pools } from '../pools';
import { BowlButton, bowlButton } from './BowlButton';
import { type Showcase, showcase } from './Showcase';

const hintKey = () => `prayHouse.guide1.${dal.session.playerId}`;
const rowOf = (recruitId: number) => dal.tploader.recruitTpl.getRecruitTpl(recruitId);

/** The three bowls in front of the bridge, and the draws from the chosen one. */
export class PrayHouseRecruitPanel extends ActivityPanel {
  showcase!: Showcase;
  bowls!: Node;
  tipsRichText!: RichText;
  costOne!: DrawCost;
  costTen!: DrawCost;
  /** The hint of the first visit. */
  clickSkNode!: Node;
  /** Shows from a draw's request until its bowl is on the screen. */
  blockNode!: Node;
  private _selectTab = 0;
  private _holdsPopups = false;

  protected override onLoad(): void {
    super.onLoad();
    const { general, recruit } = dal;
    UpdateLayoutItemList(this.bowls, bowlButton, pools, (node, _, index) =>
      node.getComponent(BowlButton)!.setUp(index, () => this.select(index)),
    );
    this.clickSkNode.active = UserDefault.getBooleanForKey(hintKey(), true);
    this.listen(recruit.evtRecruitRoleResponse, () => this.blockNode.active && this.playBowl());
    this.listen(general.evtNoAnswer, () => this.blockNode.active && this.giveUp());
  }

  protected override onDestroy(): void {
    super.onDestroy();
    this.releasePopups();
  }

  protected override show(): void {
    const pool = pools[this._selectTab];
    const { roleId, drawsLeft } = guaranteeOf(pool);
    const role = dal.tploader.roleTpl.getRoleTpl(roleId);
    for (const [index, node] of this.bowls.children.entries()) {
      node.getComponent(BowlButton)!.showChosen(index === this._selectTab);
    }
    this.showcase.show(pool.poolType);
    this.costOne.showHeld(ticketsOf(rowOf(pool.one)));
    this.costTen.showHeld(ticketsOf(rowOf(pool.ten)));
    const pityKey = `prayHouse.recruit.tips${this._selectTab + 1}`;
    this.tipsRichText.text = LocaleFormat(pityKey, drawsLeft, role ? LocaleDesc(role.name()) : '');
  }

  onClick_BtnHint(): void {
    UserDefault.setBooleanForKey(hintKey(), false);
    this.clickSkNode.active = false;
  }

  onClick_BtnRewardPreview(): void {
    WindowKit.instance.OpenWindow(EWindowType.PRAY_HOUSE_REWARD_PREVIEW);
  }

  onClick_BtnRecruitOnce(): void {
    this.draw(pools[this._selectTab].one);
  }

  onClick_BtnRecruitTen(): void {
    this.draw(pools[this._selectTab].ten);
  }

  private select(index: number): void {
    this._selectTab = index;
    this.drawAnew();
  }

  private draw(recruitId: number): void {
    const { mq, recruit } = dal;
    if (!recruit.canPay(rowOf(recruitId))) {
      Alert.show(Locale('common_prop_not_enough'));
      return;
    }
    if (!recruit.recruitRoleRequest(recruitId, this._record.actId)) return;
    playSound(ESoundType.SUMMON);
    this.blockNode.active = true;
    // The answer queues the reward's popup, which has to wait for the bowl.
    this._holdsPopups ||= !mq.isLock();
    mq.lock();
  }

  private async playBowl(): Promise<void> {
    const data = { index: this._selectTab, onEnd: () => this.releasePopups() };
    if (!(await WindowKit.instance.OpenWindow(EWindowType.PRAY_HOUSE_CARD, data))) this.releasePopups();
    if (this.isValid) this.blockNode.active = false;
  }

  private giveUp(): void {
    this.blockNode.active = false;
    this.releasePopups();
  }

  /** A lock that was there before the draw is somebody else's. */
  private releasePopups(): void {
    if (this._holdsPopups) dal.mq.unLock();
    this._holdsPopups = false;
  }
}

export const recruitPanel = prefab(PrayHouseRecruitPanel, f => (
  <Column {...whole} gap={space.tight}>
    <Box grow={1}>
      <Nested of={showcase} name="Showcase" bind={f.showcase} centerX={0} top={46} />
      <Sprite picture={art.altar()} centerX={0} bottom={-4} />
      <Row name="Bowls" bindNode={f.bowls} centerX={0} bottom={0} />
      <CostRow name="BtnHint" bindNode={f.clickSkNode} add={<Button />} padding={[0, 20, 2, 20]} right={0} top={-40}>
        <RichText text="#prayHouse.hint" fontSize={textSize.small} color={color.paper} wrap={false} />
      </CostRow>
      <GlyphButton name="BtnRewardPreview" glyph="search" text="#prayHouse.chances" left={0} top={-30} />
    </Box>
    <Row justify="center" height={52}>
      <CostRow padding={[0, 24, 2, 24]}>
        <RichText name="Pity" bind={f.tipsRichText} fontSize={textSize.body} color={color.paper} wrap={false} />
      </CostRow>
    </Row>
    <DrawButtons
      one={{ name: 'BtnRecruitOnce', text: '#prayHouse.once', cost: f.costOne }}
      ten={{ name: 'BtnRecruitTen', text: '#prayHouse.ten', cost: f.costTen }}
    />
    <Fill name="Block" bindNode={f.blockNode} add={<TouchWall />} active={false} />
  </Column>
));
