import { piece } from '#art/pieces';
import { dal } from '#core/dal';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Component, type Node, prefab, Row, Sprite } from '#engine';
import type { ESevenDayType } from '#enums';
import { Progress } from '#ui/kit/look';
import type { ProgressBarComp } from '#ui/kit/widgets';
import { ESevenDayMainTab } from './rules';
import { NODE_WIDTH, progressPrizeItem, SevenDayProgressPrizeItem } from './SevenDayProgressPrizeItem';

const PRIZES = 5;

/** The prizes that a challenge's marks bring, at even steps along a bar. */
export class PrizeTrack extends Component {
  bar!: ProgressBarComp;
  nodes!: Node;

  show(type: ESevenDayType): void {
    const tasks = dal.mission.getSevenChallengeTasksBySevenType(type, ESevenDayMainTab.NONE);
    this.bar.showShare(tasks.at(0)?.amount ?? 0, tasks.at(-1)?.target ?? 0);
    UpdateLayoutItemList(this.nodes, progressPrizeItem, tasks, (node, task, position) =>
      node.getComponent(SevenDayProgressPrizeItem)!.updateView(task, position),
    );
  }
}

export const prizeTrack = prefab(PrizeTrack, f => (
  <Sprite name="Track" path={piece.row.dark} width={584} height={120}>
    <Progress bind={f.bar} width={PRIZES * NODE_WIDTH} height={18} color="gold" y={12} />
    <Row bindNode={f.nodes} />
  </Sprite>
));
