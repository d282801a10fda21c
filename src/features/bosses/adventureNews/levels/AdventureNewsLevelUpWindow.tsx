import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { type Label, type Node, prefab, Row, Sprite } from '#engine';
import { Heading, Inset, Popup, Text, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { showShares } from './AdventureNewsRateItem';
import { roadText, stageOfLevel } from './levelTexts';

/** Greets a new level, once. */
export class AdventureNewsLevelUpWindow extends UIBaseWindow {
  older!: Label;
  newer!: Label;
  shares!: Node;
  next!: Label;

  protected override onLoad(): void {
    super.onLoad();
    const { level } = dal.adventureNews;
    const stage = stageOfLevel(level + 1);
    this.older.text = `Lv.${level - 1}`;
    this.newer.text = `Lv.${level}`;
    showShares(this.shares, level);
    this.next.text = stage
      ? Locale('Lian_gu_tips2') + roadText(stage.name) + Locale('adventure_tips_unlockNextLevel')
      : Locale('adventureNews.tips.maxLevel');
  }

  override onClose(): void {
    dal.adventureNews.AdventureNewsUpLvEnter();
  }
}

export default prefab(AdventureNewsLevelUpWindow, f => (
  <Popup title="#eraBounty_title_levelUp" width={616}>
    <Row gap={space.medium} justify="center">
      <Title bind={f.older} tone="soft" />
      <Sprite path={piece.mark.next} />
      <Title name="NewLevel" bind={f.newer} tone="cinnabar" />
    </Row>
    <Heading text="#eraBounty_tips_levelRate" />
    <Inset bindNode={f.shares} gap={2} />
    <Text bind={f.next} size="small" tone="gold" align="center" />
  </Popup>
));
