import { space } from '#art/theme';
import { dal } from '#core/dal';
import { LocaleDesc } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Button, Column, type Label, Nested, type Node, type NodeProps, prefab, type Ref, Row, Scroll } from '#engine';
import { EFormationRecommendType, EWindowType } from '#enums';
import { DestinyGridTips } from '#ui/items/tips/DestinyGridTips';
import { Card, EmptyState, FullWindow, Heading, Text, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';
import { DestinyGridInfo, GodWareInfo, RecommendBattleInfo, type RoleInfo } from '../records';
import { RoleDestinyGridItem, type RoleItem, RoleTalent, roleDestinyGridItem, roleItem, roleTalent } from '../views';
import { type LineUpView, lineUpView } from './LineUpView';
import { formationItem, RoleStrategyFormationItem } from './RoleStrategyFormationItem';
import { RoleStrategySkyBookItem, strategySkyBook } from './RoleStrategySkyBookItem';

const GRID_SCALE = 0.9;

function advisedGrid(id: number): DestinyGridInfo {
  const grid = new DestinyGridInfo({ id, level: 1, isStrategy: true });
  grid.mainId = grid.destinyGridTpl.mainAttrId();
  grid.quality = grid.itemTpl?.quality() ?? grid.quality;
  return grid;
}

/** What to give a role, and with whom to field it. */
export class RoleStrategyWindow extends UIBaseWindow<RoleInfo> {
  card!: RoleItem;
  nameLabel!: Label;
  locationLabel!: Label;
  location2Label!: Label;
  advice!: Node;
  notTipsLabel!: Node;
  skyBookLayout!: Node;
  talentLayout!: Node;
  gridLayout!: Node;
  /** For the three rows above, in their order: says that the row is empty. */
  emptyTips: Node[] = [];
  recommendGroup!: Node;
  recommended!: LineUpView;
  recommendDesc!: Label;
  popularLayout!: Node;

  protected override initView(): void {
    const role = this.initData;
    this.card.updateView(role);
    this.nameLabel.text = role.name;
    this.locationLabel.text = role.location;
    this.location2Label.text = role.location2;
    const rows = [role.skyBookIdList, role.talentIdList, role.destinyIdList];
    for (const [index, ids] of rows.entries()) this.emptyTips[index].active = ids.length === 0;
    this.advice.active = [...rows, role.recommendIdList].some(ids => ids.length > 0);
    this.notTipsLabel.active = !this.advice.active;
    this.showGear(role);
    this.showRecommended(role.recommendIdList.at(0));
    this.showPopular();
    dal.role.likes.FormationLikeInfoRequest();
  }

  onClick_talentLayout(): void {
    WindowKit.instance.OpenWindow(EWindowType.ROLE_TALENT_PREVIEW, { talentIds: this.initData.talentIdList });
  }

  private showGear(role: RoleInfo): void {
    UpdateLayoutItemList(this.skyBookLayout, strategySkyBook, role.skyBookIdList, (node, godwareId) =>
      node
        .getComponent(RoleStrategySkyBookItem)!
        .updateView(new GodWareInfo({ godwareId, roleId: role.id, level: 1 }), role),
    );
    UpdateLayoutItemList(this.talentLayout, roleTalent, role.talentIdList, (node, talentId) =>
      node.getComponent(RoleTalent)!.updateView({ talentId, opts: { showId: true } }),
    );
    UpdateLayoutItemList(
      this.gridLayout,
      roleDestinyGridItem,
      role.destinyIdList.map(advisedGrid),
      (node, grid, index) => {
        node.scale = GRID_SCALE;
        node.getComponent(RoleDestinyGridItem)!.updateView(index + 1, grid);
        node.addComponent(Button).onClick = () => DestinyGridTips.show({ destinyGridInfo: grid });
      },
    );
  }

  private showRecommended(id: number | undefined): void {
    const row = id === undefined ? null : dal.tploader.formationRecommend.getTpl(id);
    this.recommendGroup.active = Boolean(row?.id());
    if (!row?.id()) {
      if (id !== undefined) console.warn('找不到推荐阵容模板', id);
      return;
    }
    this.recommended.updateView(new RecommendBattleInfo(row.id(), row));
    this.recommendDesc.text = LocaleDesc(row.des());
  }

  private showPopular(): void {
    const rows = dal.tploader.formationRecommend.getListForType(EFormationRecommendType.STRATEGY_HOT);
    UpdateLayoutItemList(this.popularLayout, formationItem, rows, (node, row) =>
      node.getComponent(RoleStrategyFormationItem)!.updateView(new RecommendBattleInfo(row.id(), row)),
    );
  }
}

const Advice = ({ title, emptyTip, children }: NodeProps & { title: string; emptyTip: Ref<Node> }) => (
  <Column gap={space.tight}>
    <Heading text={title} />
    {children}
    <Text bindNode={emptyTip} text="#roleStrategy.none" tone="faint" align="center" />
  </Column>
);

export default prefab(RoleStrategyWindow, f => (
  <FullWindow title="#roleStrategy.title" padding={[0, 28, 20, 28]}>
    <Scroll name="Page" grow={1} gap={space.small} padding={[space.medium, 0, space.medium, 0]}>
      <Row gap={space.large} height={212} padding={[0, space.medium, 0, space.medium]}>
        <Nested of={roleItem} bind={f.card} scale={1.1} />
        <Column grow={1} gap={space.tight}>
          <Title bind={f.nameLabel} fontSize={40} />
          <Text bind={f.locationLabel} tone="cinnabar" bold={true} />
          <Text bind={f.location2Label} tone="soft" />
        </Column>
      </Row>
      <EmptyState bindNode={f.notTipsLabel} text="#roleStrategy.nothing" still="scroll" height={200} />
      <Column bindNode={f.advice} gap={space.small}>
        <Advice title="#roleStrategy.books" emptyTip={f.emptyTips.each}>
          <Row bindNode={f.skyBookLayout} justify="center" />
        </Advice>
        <Advice title="#roleStrategy.talents" emptyTip={f.emptyTips.each}>
          <Row name="talentLayout" bindNode={f.talentLayout} gap={space.large} justify="center" add={<Button />} />
        </Advice>
        <Advice title="#roleStrategy.grids" emptyTip={f.emptyTips.each}>
          <Row name="Grids" bindNode={f.gridLayout} gap={-4} justify="center" />
        </Advice>
        <Column name="Recommended" bindNode={f.recommendGroup} gap={space.tight}>
          <Heading text="#roleStrategy.lineUp" />
          <Card padding={[14, 22, 20, 22]}>
            <Nested of={lineUpView} bind={f.recommended} />
            <Text bind={f.recommendDesc} size="small" tone="soft" />
          </Card>
        </Column>
      </Column>
      <Heading text="#roleStrategy.popular" />
      <Column name="Popular" bindNode={f.popularLayout} gap={space.small} />
    </Scroll>
  </FullWindow>
));
