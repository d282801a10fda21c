import { LocaleFormat } from '#core/text/Locale';
import { Box, Component, type Label, type Node, prefab, Sprite } from '#engine';
import { Title } from '#ui/kit/look';
import { art, MILESTONE } from './art';

/** The stone of a task group, with its number. */
export class Milestone extends Component {
  stone!: Sprite;
  label!: Label;
  finishMark!: Node;

  show(groupId: number, { isLit, isFinished }: { isLit: boolean; isFinished: boolean }): void {
    this.stone.picture = art.milestone(Number(isLit));
    this.label.text = LocaleFormat('fate_tab_title_1', groupId);
    this.finishMark.active = isFinished;
  }
}

export const milestone = prefab(Milestone, f => (
  <Box {...MILESTONE}>
    <Sprite bind={f.stone} {...MILESTONE} />
    <Title bind={f.label} size="body" wrap={false} y={5} />
    <Sprite name="Finished" bindNode={f.finishMark} picture={art.tick()} left={8} top={2} />
  </Box>
));
