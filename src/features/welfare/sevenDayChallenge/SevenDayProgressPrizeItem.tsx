import { color } from '#art/theme';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Box, Component, type Label, prefab } from '#engine';
import { EHeadResType } from '#enums';
import { type ResourceSmallIcon, SmallIcon } from '#ui/items/counters';
import { Icon, type ItemIcon, iconOf } from '#ui/items/icon';
import { Alert } from '#ui/kit/alert';
import { Text } from '#ui/kit/look';
import { iconStatusOf } from '#ui/tasks';
import type { MissionInfo } from '../mission/MissionInfo';

export const NODE_WIDTH = 92;

const REACHED = 0xffe380;

/** A prize on the track. The first node has none: it shows how many marks there are. */
export class SevenDayProgressPrizeItem extends Component {
  marks!: ResourceSmallIcon;
  icon!: ItemIcon;
  num!: Label;

  updateView(task: MissionInfo, position: number): void {
    const row = dal.tploader.sevenChallengeTaskTpl.getTpl(task.id);
    const isCount = position === 0;
    this.node.name = `Node${position}`;
    this.num.text = String(isCount ? task.amount : task.target);
    this.num.color = isCount ? REACHED : color.white;
    this.marks.node.active = isCount;
    this.icon.node.active = !isCount;
    if (isCount) {
      this.marks.showView(EHeadResType.GOODS, Number(row.condition()));
      return;
    }
    const options = { canTouch: !task.isClaimable, iconStatus: iconStatusOf(task), customTouch: () => draw(task) };
    this.icon.updateView(iconOf(row.rewards(0)!, options));
  }
}

function draw({ id, type, amount, target, isClaimed, isClaimable }: MissionInfo): void {
  if (amount < target || isClaimed) return;
  const { sevenDayChallenge, tploader } = dal;
  const phase = sevenDayChallenge.getPhase(tploader.sevenChallengeTaskTpl.getTpl(id).sevenType());
  if (phase === 'over' && !isClaimable) Alert.show(Locale('timeLeft.over'));
  else dal.mission.RewardTaskReq(type, [id]);
}

export const progressPrizeItem = prefab(SevenDayProgressPrizeItem, f => (
  <Box width={NODE_WIDTH} height={96}>
    <SmallIcon bind={f.marks} size={60} y={12} />
    <Icon name="Prize" bind={f.icon} scale={0.6} y={12} />
    <Text bind={f.num} size="small" bold={true} y={-36} />
  </Box>
));
