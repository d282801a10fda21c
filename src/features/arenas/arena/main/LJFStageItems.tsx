import { reportEvent } from '#app/http/reportEvent';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Box, Button, Column, Component, type Label, type Node, prefab, Sprite, whole } from '#engine';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { Alert } from '#ui/kit/alert';
import { outlined, RedDot, Text, Title } from '#ui/kit/look';
import type { RedPointComponent } from '#ui/kit/RedPointComponent';
import { art, rockHeight } from '../art';
import { tierName } from './GradeFlag';

/** A tier on the track, with what reaching it gives once. */
export class LJFStageItems extends Component {
  button!: Button;
  bg!: Sprite;
  summit!: Node;
  icon!: Sprite;
  flagName!: Label;
  stagePoint!: Label;
  prize!: RewardRow;
  redPoint!: RedPointComponent;

  initStage(grade: tpl.ArenaGradeTpl): void {
    const { myScore = 0, receiveGrades } = dal.arena.lunJianFengInfo ?? {};
    const isReached = myScore >= grade.minScore();
    const hadDraw = receiveGrades?.includes(grade.grade()) ?? false;
    const canDraw = isReached && !hadDraw;
    this.node.name = `Grade${grade.grade()}`;
    this.bg.picture = art.ljf_img(grade.quality());
    this.icon.picture = art.ljf_icon(grade.quality());
    this.summit.y = rockHeight(grade.quality()) - SUMMIT_BELOW;
    this.flagName.text = tierName(grade);
    this.stagePoint.text = `${grade.minScore()}+`;
    this.prize.show([grade.gradeReward()!], { canDraw, hadDraw }, { canTouch: !canDraw });
    this.redPoint.updateTypeList([`lunjianfeng-grad-${grade.grade()}`]);
    this.button.onClick = () => handleDrawStage(grade.grade(), isReached, hadDraw);
  }
}

/** From the rock's height to the middle of what stands on it, in the item's own measure. */
const SUMMIT_BELOW = 78;

function handleDrawStage(grade: number, isReached: boolean, isClaimed: boolean): void {
  reportEvent('arena_clickbox');
  if (!isReached) Alert.show(Locale('lun_jian_feng_stage_prize_1'));
  else if (isClaimed) Alert.show(Locale('RewardActivity_online_reward_tips4'));
  else dal.arena.gradePrizeRec(grade);
}

export const stageItem = prefab(LJFStageItems, f => (
  <Box width={116} height={270}>
    <Button name="BtnStage" bind={f.button} {...whole}>
      <Sprite bind={f.bg} width={116} height={190} bottom={0} />
      <Column bindNode={f.summit} align="center">
        <Title bind={f.flagName} size="body" tone="light" {...outlined} />
        <Sprite bind={f.icon} width={64} height={64} />
      </Column>
      <Box width={62} height={62} bottom={40}>
        <Rewards bind={f.prize} scale={0.55} />
        <RedDot bind={f.redPoint} />
      </Box>
      <Text bind={f.stagePoint} size="small" tone="white" bold={true} bottom={12} {...outlined} />
    </Button>
  </Box>
));
