import { space } from '#art/theme';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { LocaleFormat } from '#core/text/Locale';
import { Box, Component, type Label, type Node, prefab, Row, Sprite } from '#engine';
import type { FightHurtInfo, FightResultMsg } from '#protocol/fight';
import { Tag } from '#ui/kit/look';
import { CELL_SIZE, Fighter, type FighterCell } from '../FighterCell';
import { type MeasureBar, Measured } from '../MeasureBar';
import { byMerit, isFighter } from '../sides';
import { Patch } from './ResultPanel';

export const MEASURE_WIDTH = 116;

/** One fighter, or a joint spell, in the table of a boss fight. */
export class BattleResultDamageItem extends Component {
  fighter!: FighterCell;
  skillIcon!: Sprite;
  killIcon!: Node;
  killLabel!: Label;
  attack!: MeasureBar;
  blood!: MeasureBar;
  cure!: MeasureBar;

  updateView(entry: FightHurtInfo, side: readonly FightHurtInfo[], { killInfo, beginInfo }: FightResultMsg): void {
    const isThere = ({ posindex }: { posindex: number }) => posindex === entry.posindex;
    this.fighter.node.active = isFighter(entry);
    this.skillIcon.node.active = !isFighter(entry);
    // A boss fells everybody: nobody is greyed for it.
    if (isFighter(entry)) this.fighter.updateView({ ...entry, alive: true }, entry === byMerit(side)[0]);
    else this.showSkill(beginInfo?.otherRolelist.find(isThere)?.spellId?.skillId);

    const { firstKill = false, killPosIndexs = [] } = killInfo.find(isThere) ?? {};
    this.killIcon.active = killPosIndexs.length > 0;
    this.killLabel.text = LocaleFormat(firstKill ? 'result.firstKill' : 'result.kills', killPosIndexs.length);
    for (const measure of ['attack', 'blood', 'cure'] as const) this[measure].updateView(entry, side, measure);
  }

  private showSkill(skillId = 0): void {
    const row = dal.tploader.roleSpellTpl.getRoleSkillTpl(skillId);
    this.skillIcon.path = PathConfig.Img_skillIcon.setValues(row.iconId());
  }
}

export const damageItem = prefab(BattleResultDamageItem, f => (
  <Row gap={space.small} padding={[2, 12, 2, 8]} add={<Patch />}>
    <Fighter bind={f.fighter} />
    <Sprite bind={f.skillIcon} width={CELL_SIZE} height={CELL_SIZE} />
    <Box grow={1} height={CELL_SIZE}>
      <Tag bindNode={f.killIcon} bindText={f.killLabel} />
    </Box>
    <Measured bind={f.attack} width={MEASURE_WIDTH} color="cinnabar" tone="white" />
    <Measured bind={f.blood} width={MEASURE_WIDTH} color="azure" tone="white" />
    <Measured bind={f.cure} width={MEASURE_WIDTH} color="jade" tone="white" />
  </Row>
));
