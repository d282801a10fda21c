import { space } from '#art/theme';
import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { goods } from '#core/text/rewards';
import { Box, Button, Column, type Label, Nested, type Node, prefab, Row, Sprite, whole } from '#engine';
import { EWindowType, KnownItem } from '#enums';
import { WISH_DRAW_IDS } from '#features/recruitment/recruit/rules/draws';
import type { DrawCost } from '#features/recruitment/recruit/views/DrawCost';
import { showSkills } from '#features/recruitment/recruit/views/showSkills';
import { RoleInfo } from '#roles/records';
import { getRoleSkillList } from '#roles/skills';
import { type RolePaintingSpine, rolePaintingSpine } from '#roles/views';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { ESoundType } from '#ui/kit/ESoundType';
import { CostRow, GlyphButton, RedDot, Text, Title } from '#ui/kit/look';
import { playSound } from '#ui/kit/playSound';
import { WindowKit } from '#ui/kit/WindowKit';
import { DrawButtons } from '../../draws/DrawButtons';
import { type RoleHeading, roleHeading } from '../../draws/RoleHeading';
import { ActivityPanel } from '../../frame';
import type { WishActivityInfo } from '../../records';
import { art } from '../art';
import { Effect } from '../art/Effect';
import { Puppet } from '../art/puppets';
import { confirmedWish, drawsFor, drawsLeft, type Wish, withCard } from './wish';

/** The wished role below the tree, and the draws that call for it. */
export class WishListRecruitPanel extends ActivityPanel<WishActivityInfo> {
  /** What shows only with a confirmed card. */
  wishNodes: Node[] = [];
  blankNode!: Node;
  chancesBtn!: Node;
  portrait!: RolePaintingSpine;
  heading!: RoleHeading;
  skills!: Node;
  featured!: RewardRow;
  remainingText!: Label;
  costOne!: DrawCost;
  costTen!: DrawCost;

  private get wish(): Wish | undefined {
    return this._record && confirmedWish(this._record.actId);
  }

  onClick_BtnTask(): void {
    WindowKit.instance.OpenWindow(EWindowType.WISH_RECRUIT_TASK);
  }

  onClick_BtnRewardView(): void {
    WindowKit.instance.OpenWindow(EWindowType.WISH_RECRUIT_REWARD);
  }

  onClick_BtnSelect(): void {
    WindowKit.instance.OpenWindow(EWindowType.WISH_RECRUIT_SELECT, { actId: this._window.actId });
  }

  onClick_BtnBlank(): void {
    this.onClick_BtnSelect();
  }

  onClick_BtnOneCard(): void {
    this.draw('one');
  }

  onClick_BtnTenCard(): void {
    this.draw('ten');
  }

  protected override onLoad(): void {
    super.onLoad();
    this.listen(dal.recruit.evtRecruitRoleResponse, this.reveal);
  }

  protected override show(): void {
    const { wish } = this;
    for (const node of [...this.wishNodes, this.heading.node, this.chancesBtn]) node.active = wish !== undefined;
    this.blankNode.active = !wish;
    if (wish) this.showWish(wish);
    this.showRemaining();
    this.showTickets();
  }

  private showWish(wish: Wish): void {
    const { role, offer } = wish;
    this.portrait.updateSpine(role.id());
    this.heading.show(role);
    showSkills(this.skills, role.id(), getRoleSkillList(RoleInfo.fullyGrown(role.id())));
    this.featured.show(elements(offer, 'topPreView').map(id => goods(withCard(id, wish), 0)));
  }

  private showRemaining(): void {
    const { wish } = this;
    if (wish) this.remainingText.text = `${drawsLeft(wish)}${Locale('activity_game_15')}`;
  }

  private showTickets(): void {
    this.costOne.showHeld(goods(KnownItem.WISH_TICKET, 1));
    this.costTen.showHeld(goods(KnownItem.WISH_TICKET, 10));
  }

  private draw(size: 'one' | 'ten'): void {
    const { wish } = this;
    if (wish) dal.recruit.recruitRoleRequest(drawsFor(wish.role.camp())[size], this._record.actId);
    else this.onClick_BtnSelect();
  }

  /** A reveal that is open takes the next result itself. */
  private reveal(): void {
    const kit = WindowKit.instance;
    const id = dal.recruit.recruitRoleResponse?.rid ?? 0;
    if (!WISH_DRAW_IDS.includes(id) || kit.getWindow(EWindowType.WISH_RECRUIT_CARD)) return;
    playSound(ESoundType.GAINREWARDNORMAL);
    kit.OpenWindow(EWindowType.WISH_RECRUIT_CARD, { id, actId: dal.recruit.lastActId });
  }
}

export const recruitPanel = prefab(WishListRecruitPanel, f => (
  <Column {...whole} gap={space.tight}>
    <Box grow={1}>
      <Box width={0} height={0} centerX={0} bottom={120}>
        <Sprite picture={art.tree()} y={240} />
        <Effect path={Puppet.PETALS} animation="fall" isLoop={true} y={240} />
        <Box bindNode={f.wishNodes.each} width={0} height={0}>
          <Nested of={rolePaintingSpine} bind={f.portrait} scale={1.4} />
        </Box>
        <Column name="BtnBlank" bindNode={f.blankNode} add={<Button />} align="center" gap={space.small} y={110}>
          <Sprite picture={art.blankSlip()} />
          <CostRow padding={[0, 24, 2, 24]}>
            <Text text="#wish.draw.none" tone="light" wrap={false} />
          </CostRow>
        </Column>
      </Box>
      <Nested of={roleHeading('#wish.draw.wished')} bind={f.heading} left={0} top={0} />
      <Column right={0} top={0} gap={space.large}>
        <GlyphButton name="BtnSelect" glyph="brush" text="#wish.draw.select" />
        <GlyphButton name="BtnTask" glyph="checklist" text="#wish.draw.tasks">
          <RedDot keys={['wishList-recruit-task']} />
        </GlyphButton>
        <GlyphButton name="BtnRewardView" bindNode={f.chancesBtn} glyph="search" text="#wish.draw.chances" />
      </Column>
      <Box bindNode={f.wishNodes.each} width={0} height={0} centerX={0} bottom={52}>
        <Row name="Skills" bindNode={f.skills} gap={space.small} scale={0.8} />
      </Box>
    </Box>
    <Box height={104}>
      <CostRow bindNode={f.wishNodes.each} width={584} height={100} padding={[0, 28, 2, 28]} gap={space.small}>
        <Column grow={1} align="start">
          <Text text="#wish.draw.sure" size="small" tone="white" wrap={false} />
          <Title name="Remaining" bind={f.remainingText} tone="light" wrap={false} />
        </Column>
        <Rewards name="Featured" bind={f.featured} />
      </CostRow>
    </Box>
    <DrawButtons
      one={{
        name: 'BtnOneCard',
        text: '#wish.draw.once',
        cost: f.costOne,
        dot: <RedDot keys={['wishList-recruit-one']} />,
      }}
      ten={{
        name: 'BtnTenCard',
        text: '#wish.draw.ten',
        cost: f.costTen,
        dot: <RedDot keys={['wishList-recruit-ten']} />,
      }}
    />
  </Column>
));
