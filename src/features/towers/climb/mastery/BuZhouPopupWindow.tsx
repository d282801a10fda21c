import { space } from '#art/theme';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Locale, LocaleDesc } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, Column, Component, type Label, type Node, prefab, Row, Sprite } from '#engine';
import { ECampType, EClimbType } from '#enums';
import { Arrives, Celebration, Headline, sticks } from '#ui/kit/celebration';
import { Text, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { art as climbArt } from '../art';
import { attributeLines } from './attributeLines';
import { art, FLAG } from './flag';

type Kind = 'upgrade' | 'active';

/** For all flags side by side. */
const ROOM = 620;
/** Its upper side lies below the flags' stones. */
const LEDGE_Y = -300;

const campOf = (row: tpl.ClimbAttrTpl): number => {
  const camps = elements(row, 'effectCamp');
  return camps.length > 1 ? ECampType.FOUR_SERIES : camps[0];
};

function campIconOf(row: tpl.ClimbAttrTpl): string {
  const camps = elements(row, 'effectCamp');
  return PathConfig.Img_campIcon.setValues(camps.length > 1 ? 'hx' : camps[0]);
}

/** The flag of a camp: a level bears its seal, a talent its own picture. */
class BuZhouFlag extends Component {
  cloth!: Sprite;
  icon!: Sprite;
  campIcon!: Sprite;

  init(row: tpl.ClimbAttrTpl, kind: Kind): void {
    const isLevel = kind === 'upgrade';
    this.cloth.picture = art.flag(campOf(row));
    this.icon.path = isLevel ? campIconOf(row) : PathConfig.Img_skillIcon.setValues(row.icon());
    this.campIcon.node.active = !isLevel;
    this.campIcon.path = campIconOf(row);
  }
}

const flag = prefab(BuZhouFlag, f => (
  <Box width={FLAG.width} height={0}>
    <Arrives way={sticks}>
      <Sprite bind={f.cloth} y={FLAG.height / 2 - FLAG.below} />
      <Sprite bind={f.icon} y={FLAG.sign} width={124} height={124}>
        <Sprite bind={f.campIcon} width={46} height={46} left={-14} top={-14} />
      </Sprite>
    </Arrives>
    <Sprite picture={art.cairn()} y={-4} />
  </Box>
));

/** What a level or a talent is called, and gives. */
class BuZhouPopupItem extends Component {
  nameLabel!: Label;
  attrLabel!: Label;

  init(row: tpl.ClimbAttrTpl, kind: Kind): void {
    const hasLevel = kind === 'upgrade' && row.lv() > 0;
    this.nameLabel.text = hasLevel ? `${LocaleDesc(row.text())} lv.${row.lv()}` : LocaleDesc(row.text());
    this.attrLabel.text = attributeLines(row, '+').join('\n');
  }
}

const gainItem = prefab(BuZhouPopupItem, f => (
  <Column gap={space.small} align="center">
    <Title bind={f.nameLabel} tone="light" wrap={false} />
    <Text bind={f.attrLabel} size="heading" tone="white" align="center" width={480} />
  </Column>
));

/** The levels and talents that were just taken, as flags on the mountain. It stays of the kind that it was opened with. */
export class BuZhouPopupWindow extends UIBaseWindow<{ type: Kind }> {
  ground!: Sprite;
  titleLabel!: Label;
  flags!: Node;
  content!: Node;

  protected override onLoad(): void {
    super.onLoad();
    this.titleLabel.text = Locale(this.initData.type === 'upgrade' ? 'climb.levelGained' : 'climb.talentGained');
    this.listen(dal.climb.masteries.evtClimbAttrUpdate, this.refresh);
    this.refresh();
  }

  override onClose(): void {
    dal.climb.masteries.attrLevelUpList = [];
  }

  private refresh(): void {
    const { type } = this.initData;
    const rows = dal.climb.masteries.attrLevelUpList.map(({ climbAttrId }) =>
      dal.tploader.climbAttrTpl.getTpl(climbAttrId),
    );
    this.ground.picture = climbArt.side(Math.max(rows.at(0)?.type() ?? 0, EClimbType.BUZHOU));
    this.flags.scale = Math.min(1, ROOM / (rows.length * FLAG.width));
    UpdateLayoutItemList(this.flags, flag, rows, (node, row) => node.getComponent(BuZhouFlag)!.init(row, type));
    UpdateLayoutItemList(this.content, gainItem, rows, (node, row) =>
      node.getComponent(BuZhouPopupItem)!.init(row, type),
    );
  }
}

export default prefab(BuZhouPopupWindow, f => (
  <Celebration
    ground={climbArt.side(EClimbType.BUZHOU)}
    bindGround={f.ground}
    scene={[<Sprite picture={art.ledge()} y={LEDGE_Y} />, <Row bindNode={f.flags} y={-210} />]}
  >
    <Headline bindText={f.titleLabel} />
    <Column bindNode={f.content} gap={space.medium} padding={[8, 0, 40, 0]} />
  </Celebration>
));
