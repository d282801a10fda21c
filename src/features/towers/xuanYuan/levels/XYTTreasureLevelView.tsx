import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Box, Column, type Label, Nested, prefab, Row } from '#engine';
import { EXuanYuanEventType } from '#enums';
import type { XuanYuanEventInfo } from '#protocol/xuanYuan';
import { type RolePaintingSpine, rolePaintingSpine } from '#roles/views';
import { Text } from '#ui/kit/look';
import { enemiesOf, LevelFrame, LevelView } from './LevelView';

const TREASURE = { title: 'xuanyuan_window_title_6', description: 'xuanyuan_content_5', warning: 'xuanyuan_content_6' };
const BOSS = { title: 'xuanyuan_window_title_7', description: 'xuanyuan_content_7', warning: 'xuanyuan_content_8' };

/** A treasure's guards or the chapter's boss: only the leader is shown. */
export class XYTTreasureLevelView extends LevelView {
  title!: Label;
  description!: Label;
  warning!: Label;
  keeper!: RolePaintingSpine;

  protected showNode(node: XuanYuanEventInfo): void {
    const texts = node.type === EXuanYuanEventType.CHALLENGE_REWARD ? TREASURE : BOSS;
    const bossSlot = dal.tploader.xuanyuanNpcArray.getTpl(node.arrayId).bossIndex() - 1;
    const boss = enemiesOf(node)[bossSlot];
    this.title.text = Locale(texts.title);
    this.description.text = Locale(texts.description);
    this.warning.text = Locale(texts.warning);
    if (!boss) return;
    this.panel.showEnemies([boss]);
    this.keeper.updateSpine(boss.roleID, 'stand');
  }
}

export default prefab(XYTTreasureLevelView, f => (
  <LevelFrame bindTitle={f.title} bindPanel={f.panel}>
    <Row gap={space.medium}>
      <Column grow={1} gap={space.small}>
        <Text bind={f.description} size="small" />
        <Text bind={f.warning} size="small" tone="cinnabar" />
      </Column>
      <Box width={170} height={170}>
        <Nested of={rolePaintingSpine} bind={f.keeper} y={-82} scale={0.65} />
      </Box>
    </Row>
  </LevelFrame>
));
