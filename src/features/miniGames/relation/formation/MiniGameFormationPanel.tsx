import { enemyBanner, ownBanner, type SideBanner } from '#battle/lineUp/parts/SideBanner';
import { enemySide, type FormationSide, ownSide } from '#battle/lineUp/side/FormationSide';
import { bySlot, npcRole } from '#battle/setup/npcRoles';
import { RisingLabels } from '#battleview/labels/RisingLabels';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import type { RoleSkillInfo } from '#config/values/RoleSkillInfo';
import { Box, Component, Fill, Nested, prefab } from '#engine';
import { spellLabels } from './spellLabels';

const FIELD_SCALE = 0.64;
/** Seconds between two labels of one role, and how fast they rise compared with a fight's. */
const [LABEL_GAP, LABEL_SPEED] = [0.5, 0.7];
/** Above a slot's lower edge. */
const LABEL_HEIGHT = 130;

function showSide(side: FormationSide, banner: SideBanner, npcIds: readonly number[]): void {
  const team = bySlot(npcIds.map((id, slot) => [slot, id === 0 ? undefined : npcRole(id)]));
  side.show(team);
  banner.show(
    team,
    [...team.values()].reduce((sum, { power }) => sum + power, 0),
  );
}

/** Both line-ups of a stage, and the spells that the puzzle has granted the own one. */
export class MiniGameFormationPanel extends Component {
  own!: FormationSide;
  enemy!: FormationSide;
  ownBanner!: SideBanner;
  enemyBanner!: SideBanner;
  labels!: RisingLabels;

  updateView(row: tpl.MiniGameSpellTpl): void {
    showSide(this.own, this.ownBanner, elements(row, 'selfNpc'));
    showSide(this.enemy, this.enemyBanner, elements(row, 'emeryNpc'));
    this.labels.speed = LABEL_SPEED;
  }

  /** It shows on the role of one slot, though all of them learn it. */
  addSpell(spell: RoleSkillInfo, slot: number): void {
    const item = this.own.slots.at(slot);
    if (!item) return;
    item.playEntry();
    const at = item.node.toWorld({ x: 0, y: LABEL_HEIGHT });
    for (const look of spellLabels(spell)) this.labels.show(look, at, { key: String(slot), gap: LABEL_GAP });
  }
}

export const formationPanel = prefab(MiniGameFormationPanel, f => (
  <Box>
    <Box centerX={0} bottom={-12} width={0} height={0}>
      <Nested of={enemySide} name="Enemy" bind={f.enemy} x={50} scale={FIELD_SCALE} />
      <Nested of={ownSide} name="Own" bind={f.own} x={-50} scale={FIELD_SCALE} />
    </Box>
    <Nested of={ownBanner} bind={f.ownBanner} centerX={-163} top={0} />
    <Nested of={enemyBanner} bind={f.enemyBanner} centerX={163} top={0} />
    <Fill add={<RisingLabels bind={f.labels} />} />
  </Box>
));
