import { elements } from '#config/elements';
import { GiftOpenControlCheckForSystemId } from '#config/tables/GiftOpenControlUtil';
import { dal } from '#core/dal';
import { countDown } from '#core/time/countDown';
import { countdownText } from '#core/time/FormatTimeString';
import { Box, Column, Component, type Label, type Node, prefab, type Timer } from '#engine';
import { EWindowType, SystemFunctionIdDefine, TaskEnum, WealType } from '#enums';
import { Icon, type ItemIcon, iconOf } from '#ui/items/icon';
import { IconText } from '#ui/items/icon/parts';
import { Progress } from '#ui/kit/look';
import { isFunctionOpen } from '#ui/kit/nav/functions';
import { WindowKit } from '#ui/kit/WindowKit';
import type { ProgressBarComp } from '#ui/kit/widgets';
import { openDoor } from '#ui/main/underRepair';
import { showCount } from '../views/showCount';

/** The limited tasks that count draws, and their tab among the gifts. */
const TASK_SET = 2;
const GIFT_TAB = 4;
const SCALE = 0.6;

const stateOf = (taskId: number) => dal.mission.getTaskById(taskId, TaskEnum.LIMIT_TASK);

const isOnOffer = () =>
  dal.tploader.limitTaskTpl.checkTaskOpen(TASK_SET, dal.mission.limitTaskProgress) &&
  GiftOpenControlCheckForSystemId(SystemFunctionIdDefine.YC_GIFTS) &&
  isFunctionOpen(SystemFunctionIdDefine.YC_GIFTS);

async function openGifts(): Promise<void> {
  await openDoor<EWindowType>(EWindowType.YCGIFTS, { tab: GIFT_TAB });
  const kit = WindowKit.instance;
  if (kit.getWindow(EWindowType.YCGIFTS)) kit.CloseWindow(EWindowType.RECRUIT_MAIN);
}

/** The next prize of the limited tasks for drawing, while they run. */
export class RecruitLimitGiftItem extends Component {
  badge!: Node;
  icon!: ItemIcon;
  progress!: ProgressBarComp;
  countDown!: Label;
  private _timer: Timer | undefined;

  checkActive(): void {
    const event = dal.mission.limitTaskMap.get(TASK_SET);
    if (event && isOnOffer()) this.show(event.endTime);
    else this.hide();
  }

  /** The first task that is not claimed, or else the last one. */
  show(endTime: number): void {
    const { limitTaskOpenTpl, limitTaskTpl } = dal.tploader;
    const ids = elements(limitTaskOpenTpl.getTpl(TASK_SET), 'tasks').toSorted((a, b) => a - b);
    const id = ids.find(one => stateOf(one)?.status !== WealType.HAS_ACQUIRE) ?? ids.at(-1);
    this.hide();
    if (id === undefined) return;
    const task = limitTaskTpl.getTpl(id);
    this.badge.active = true;
    this.icon.updateView(iconOf(elements(task, 'rewards')[0], { scale: SCALE, customTouch: openGifts }));
    showCount(this.progress, stateOf(id)?.amount ?? 0, Number(task.targetValue()));
    const showLeft = (left: number) => (this.countDown.text = countdownText(left));
    this._timer = countDown(this, endTime, showLeft, () => this.hide());
  }

  protected override onEnable(): void {
    dal.mission.evtLimitTaskInfoUpdate.attach(this.checkActive, this);
    dal.mission.evtOtherTaskUpdate.attach(this.checkActive, this);
    this.checkActive();
  }

  protected override onDisable(): void {
    dal.mission.evtLimitTaskInfoUpdate.detachForObject(this);
    dal.mission.evtOtherTaskUpdate.detachForObject(this);
    this.hide();
  }

  private hide(): void {
    this._timer?.stop();
    this.badge.active = false;
  }
}

export const limitGiftItem = prefab(RecruitLimitGiftItem, f => (
  <Box width={84} height={116}>
    <Column name="LimitGift" bindNode={f.badge} align="center" gap={2} active={false}>
      <Icon name="Prize" bind={f.icon} scale={SCALE} />
      <Progress bind={f.progress} width={84} height={22} color="gold" text="own" />
      <IconText bind={f.countDown} fontSize={15} outlineWidth={3} />
    </Column>
  </Box>
));
