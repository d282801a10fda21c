/*
 * Shows how far the player is in the current round: the round number, the stars out of the goal, a
 * progress bar and a row of award slots. A single call to show refreshes all of it from the
 * record. The slots are spread by their star counts, not evenly, so that each lines up with the
 * point of the bar at which it is reached.
 */
import { LocaleFormat } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, Column, Component, type Label, type Node, prefab, Sprite } from '#engine';
import { Progress, Text, Title } from '#ui/kit/look';
import type { ProgressBarComp } from '#ui/kit/widgets/ProgressBarComp';
import type { WitchAdventureActivityInfo } from '../../records';
import { art } from '../art';
import { STRIP } from '../art/marks';
import { awardSlot, HuaDengStreetGameSubStageAwardItems } from './HuaDengStreetGameSubStageAwardItems';

const BAR_WIDTH = 400;
const BAR_RIGHT = 52;

/** The round, its stars, and its awards, each above the place of the bar that it takes. */
export class RoundStrip extends Component {
  turnText!: Label;
  starText!: Label;
  progressBar!: ProgressBarComp;
  turnView!: Node;

  show(record: WitchAdventureActivityInfo): void {
    // starGoal divides the positions below, so it must not be 0.
    const { awards, starGoal, advInfo } = record;
    this.turnText.text = LocaleFormat('hua.deng.street.text.5', advInfo.round);
    this.starText.text = `${advInfo.starNum}/${starGoal}`;
    this.progressBar.showShare(advInfo.starNum, starGoal);
    UpdateLayoutItemList(this.turnView, awardSlot, awards, (node, award) => {
      node.name = `Slot${awards.indexOf(award)}`;
      // Positions count from the middle of the bar. With a goal of 40, an award at 30 stars lies
      // at 400 * (0.75 - 0.5) = 100, and one at 40 stars at 200, the right end. This holds because
      // the bar and turnView share one box of BAR_WIDTH.
      node.x = BAR_WIDTH * (award.starNumProgress() / starGoal - 0.5);
      node.getComponent(HuaDengStreetGameSubStageAwardItems)!.updateView(record, award);
    });
  }
}

export const roundStrip = prefab(RoundStrip, f => (
  <Sprite picture={art.strip()} {...STRIP}>
    <Column left={14} width={116} centerY={0} gap={2} align="center">
      <Title name="Round" bind={f.turnText} size="heading" tone="light" wrap={false} />
      <Sprite picture={art.star()} />
      <Text name="Stars" bind={f.starText} tone="white" bold={true} wrap={false} />
    </Column>
    <Box right={BAR_RIGHT} width={BAR_WIDTH} top={0} bottom={0}>
      <Progress bind={f.progressBar} width={BAR_WIDTH} height={16} color="gold" y={-24} />
      <Box bindNode={f.turnView} />
    </Box>
  </Sprite>
));
