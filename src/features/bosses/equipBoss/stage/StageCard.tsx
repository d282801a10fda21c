import { space } from '#art/theme';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Box, Column, Component, type Label, Nested, prefab, Sprite } from '#engine';
import { type RolePaintingSpine, rolePaintingSpine } from '#roles/views';
import { Text, Title } from '#ui/kit/look';
import { art } from '../../art';
import { bossOf, stageTitle } from '../bosses';

const SIZE = { width: 516, height: 204 };

/** Heads a stage's popups: its number, what is said of it, and a boss. */
export class StageCard extends Component {
  card!: Sprite;
  figure!: RolePaintingSpine;
  title!: Label;
  story!: Label;

  show(stage: tpl.EquipBossTpl, level: number, team = 0): void {
    this.card.picture = art.groupCard(dal.tploader.equipBossGroupTpl.getTpl(stage.group()).showBoss() ?? '');
    this.figure.updateSpine(bossOf(stage, team).roleId());
    this.title.text = stageTitle(level);
    this.story.text = Locale(stage.introduce() ?? '');
  }
}

export const stageCard = prefab(StageCard, f => (
  <Box {...SIZE}>
    <Sprite bind={f.card} {...SIZE} />
    <Nested of={rolePaintingSpine} bind={f.figure} x={140} y={-90} scale={0.56} />
    <Column left={24} top={20} width={250} gap={space.tight}>
      <Title name="Stage" bind={f.title} tone="light" />
      <Text bind={f.story} size="small" tone="white" />
    </Column>
  </Box>
));
