import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { Box, Button, Component, type Label, Nested, prefab } from '#engine';
import { BoxRewardView } from '#ui/items/boxes/BoxRewardView';
import { type Chest, chest } from '#ui/items/boxes/Chest';
import { iconOf } from '#ui/items/icon';
import { RedDot, Text } from '#ui/kit/look';
import type { RedPointComponent } from '#ui/kit/RedPointComponent';
import { recordedGrade } from '../main/GradeFlag';
import { boxReward, isBoxWaiting, ROUND_WINS } from '../rules';

/** The box for a certain number of wins in a round. */
export class LJFChallengeBoxItems extends Component {
  chest!: Chest;
  stageAmount!: Label;
  redPoint!: RedPointComponent;

  initStage(wins: number): void {
    const info = dal.arena.lunJianFengInfo;
    const isReached = (info?.prizeWinTime ?? 0) >= wins;
    this.chest.node.name = `Box${wins}`;
    this.chest.show(wins === ROUND_WINS ? 'jin' : 'lan', { isReached, isClaimed: info?.receiveWins.includes(wins) });
    this.chest.getComponent(Button)!.onClick = () => claimOrPreview(wins);
    this.stageAmount.text = LocaleFormat('common_times', wins);
    this.redPoint.updateTypeList([`lunjianfeng-challenge-${wins}`]);
  }
}

function claimOrPreview(wins: number): void {
  const [info, grade] = [dal.arena.lunJianFengInfo, recordedGrade()];
  if (info && isBoxWaiting(info, [wins])) dal.arena.winTimesPrizeRec(wins);
  else if (grade) BoxRewardView.open({ boxList: boxReward(grade, wins).map(thing => iconOf(thing)) });
}

export const boxItem = prefab(LJFChallengeBoxItems, f => (
  <Box width={76} height={76}>
    <Nested of={chest} bind={f.chest} />
    <Text bind={f.stageAmount} size="tiny" tone="soft" bold={true} bottom={-20} wrap={false} />
    <RedDot bind={f.redPoint} />
  </Box>
));
