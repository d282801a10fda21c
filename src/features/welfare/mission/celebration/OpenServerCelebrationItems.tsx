import { goldBeams } from '#art/goldBeams';
import { space } from '#art/theme';
import { dal } from '#core/dal';
import { LocaleDesc } from '#core/text/Locale';
import { Column, Component, type Label, Nested, type Node, prefab, Sprite } from '#engine';
import { TaskEnum, WealType } from '#enums';
import { Icon, type ItemIcon, iconOf, shineOf } from '#ui/items/icon';
import { Text } from '#ui/kit/look';
import { type TaskButtons, taskButtons } from '#ui/tasks';
import { art, STEP } from '../art';
import { CELEBRATION_STEPS } from './ids';

const KIND = TaskEnum.OPENING_CEREMONY;

/** One of the three things to be done before the feast. */
export class OpenServerCelebrationItems extends Component {
  ground!: Sprite;
  title!: Label;
  icon!: ItemIcon;
  glow!: Node;
  buttons!: TaskButtons;

  updateView(id: number): void {
    const row = dal.tploader.missionTpl.getMissionTpl(id);
    // A step that is not open leads the way all the same.
    const status = dal.mission.getTaskById(id, KIND)?.status || WealType.UNFINISHED;
    const hadDraw = status === WealType.HAS_ACQUIRE;
    this.node.name = `Step${id}`;
    this.ground.picture = art.hanging(CELEBRATION_STEPS.indexOf(id));
    this.title.text = LocaleDesc(row.desc());
    this.glow.active = status === WealType.FINISHED;
    this.buttons.show({ status, go: Number(row.jumpPath()), claim: () => dal.mission.RewardTaskReq(KIND, [id]) });

    const prize = iconOf(row.rewards(0)!);
    const shine = shineOf(prize);
    const effectInfo = hadDraw ? shine : { ...shine, animation: `pinzhi_${prize.localQuality}` };
    this.icon.updateView(iconOf(prize, { canTouch: true, iconStatus: { hadDraw }, effectInfo }));
  }
}

export const celebrationStep = prefab(OpenServerCelebrationItems, f => (
  <Column {...STEP} add={<Sprite bind={f.ground} />} padding={[62, 16, 18, 16]} gap={space.tight} align="center">
    <Sprite bindNode={f.glow} picture={goldBeams()} width={170} height={170} centerX={0} bottom={-40} />
    <Text bind={f.title} size="small" bold={true} align="center" width={156} height={52} overflow="shrink" />
    <Icon bind={f.icon} scale={0.8} />
    <Nested of={taskButtons} bind={f.buttons} />
  </Column>
));
