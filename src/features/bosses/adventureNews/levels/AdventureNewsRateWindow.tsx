import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { type Label, type Node, prefab, Row } from '#engine';
import { Heading, Inset, Popup, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { showShares } from './AdventureNewsRateItem';
import { isHighestLevel, roadText, stageOfLevel } from './levelTexts';

/** The odds of this level and of the next, and what that one takes. */
export class AdventureNewsRateWindow extends UIBaseWindow {
  level!: Label;
  nextLevel!: Label;
  shares!: Node;
  needHeading!: Node;
  need!: Label;

  protected override onLoad(): void {
    super.onLoad();
    const { level } = dal.adventureNews;
    const isHighest = isHighestLevel(level);
    const stage = stageOfLevel(level + 1);
    this.level.text = `${Locale('adventureRate_tips_levelPre')}：Lv.${level}`;
    this.nextLevel.text = isHighest
      ? Locale('adventureNews.tips.maxLevel')
      : `${Locale('adventureRate_tips_nextLevelPre')}：Lv.${level + 1}`;
    showShares(this.shares, isHighest ? level : level + 1);
    this.needHeading.active = this.need.node.active = stage !== undefined;
    if (stage)
      this.need.text = `【${dal.fight.stageId}/${stage.id}】${roadText(stage.name)}${Locale('adventureRate_tips_passPre')}`;
  }
}

export default prefab(AdventureNewsRateWindow, f => (
  <Popup title="#eraBounty_title_rate" width={616}>
    <Row gap={space.large} justify="center">
      <Text bind={f.level} bold={true} />
      <Text bind={f.nextLevel} tone="jade" bold={true} />
    </Row>
    <Inset name="Shares" bindNode={f.shares} gap={2} />
    <Heading bindNode={f.needHeading} text="#eraBounty_tips_nextStage" />
    <Text bind={f.need} size="small" tone="gold" align="center" />
  </Popup>
));
