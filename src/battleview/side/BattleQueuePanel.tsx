/*
 * Turns a turn's queue into a row of small icons. The panel filters and cuts the entries, and each
 * item then draws itself from its entry and its place in the row. The row starts hidden, appears
 * with the first update that the switches let through, and stays until it is cleared.
 */
import { piece } from '#art/pieces';
import { BattleConfig } from '#battle/sim/BattleConfig';
import type { BattleQueueEntry } from '#battle/sim/BattleInterface';
import { EBattleQueueType } from '#battle/sim/wireEnums';
import { AssetKit } from '#core/assets/AssetKit';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, Component, Nested, type Node, prefab, Row, Sprite } from '#engine';
import { type CasterIcon, casterIcon } from './CasterIcon';

/**
 * Goes into the path of the label picture; an empty mark means no label.
 */
const MARKS = {
  [EBattleQueueType.ATTACK]: '',
  [EBattleQueueType.ANGER_SKILL]: 'skillicon',
  [EBattleQueueType.COMBINATION]: 'skillicon3',
};

export class BattleQueueItem extends Component {
  icon!: CasterIcon;
  checkBox!: Node;
  skillIcon!: Sprite;

  updateView({ grid, type }: BattleQueueEntry, position: number): void {
    const mark = MARKS[type];
    this.icon.show(grid);
    this.checkBox.active = position === 0;
    // Set for both cases, so an item keeps nothing of an earlier entry. At 0.8 the box of 60 shows
    // as 48.
    this.node.scale = position === 0 ? 1 : 0.8;
    this.skillIcon.node.active = mark !== '';
    if (mark) this.skillIcon.path = AssetKit.calculateI18nPath(PathConfig.Img_Attack_Type_Label.setValues(mark));
  }
}

export const battleQueueItem = prefab(BattleQueueItem, f => (
  <Box width={60} height={60}>
    <Nested of={casterIcon} bind={f.icon} />
    <Sprite bindNode={f.checkBox} path={piece.mark.select} width={70} height={70} />
    <Sprite bind={f.skillIcon} y={-28} scale={0.7} />
  </Box>
));

/** Who acts now and who is still to come in this turn. Only the workbench shows it. */
export class BattleQueuePanel extends Component {
  updateQueue(entries: readonly BattleQueueEntry[]): void {
    const { battleInfo, battleCreateInfo } = dal.battle;
    // Leaves the row as it is, neither refilled nor hidden.
    if (!dal.battle.switches.IsShowBattleQueue || battleCreateInfo?.isSkillPreview) return;
    // Grids outside the role range have no life to check and stay. Filtering comes before the cut
    // and the numbering, so the fallen take no place and position 0 is the first entry left.
    const coming = entries.filter(
      ({ grid }) => !BattleConfig.isRoleGrid(grid) || battleInfo?.getRoleInfo(grid)?.isAlive,
    );
    this.node.active = true;
    UpdateLayoutItemList(this.node, battleQueueItem, coming.slice(0, BattleConfig.AttackListMaxNum), (node, entry, i) =>
      node.getComponent(BattleQueueItem)!.updateView(entry, i),
    );
  }

  clear(): void {
    this.node.active = false;
  }
}

export const battleQueuePanel = prefab(BattleQueuePanel, () => <Row active={false} />);
