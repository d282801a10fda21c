import { PathConfig } from '#core/PathConfig';
import { Locale } from '#core/text/Locale';
import { Box, type Label, type Node, prefab, Sprite } from '#engine';
import { WealType } from '#enums';
import { SmallButton, SmallPrimaryButton, Text } from '../kit/look';
import { Navigator } from '../kit/nav';
import { UIBasePanel } from '../kit/UIBasePanel';
import type { TaskEntry } from './TaskEntry';

type Action = Pick<TaskEntry, 'status' | 'claim' | 'go' | 'lockedText'>;

/** What can be done about a task: claim it, go and do it, or nothing. */
export class TaskButtons extends UIBasePanel {
  btnGet!: Node;
  btnGo!: Node;
  hasGet!: Node;
  waitText!: Label;
  private _task: Action | undefined;

  show(task: Action): void {
    const { status, go, lockedText } = task;
    const isLocked = status === WealType.NOT_OPEN;
    const isUnderWay = status === WealType.UNFINISHED;
    this._task = task;
    this.btnGet.active = status === WealType.FINISHED;
    this.btnGo.active = isUnderWay && go !== undefined;
    this.hasGet.active = status === WealType.HAS_ACQUIRE;
    this.waitText.node.active = isLocked || (isUnderWay && go === undefined);
    this.waitText.text = isLocked ? (lockedText ?? Locale('task.locked')) : Locale('task.unfinished');
  }

  onClick_BtnGet(): void {
    this._task?.claim();
  }

  onClick_BtnGo(): void {
    const go = this._task?.go;
    if (typeof go === 'number') Navigator.openSystem(go);
    else go?.();
  }
}

export const taskButtons = prefab(TaskButtons, f => (
  <Box width={128} height={56}>
    <SmallPrimaryButton name="BtnGet" bindNode={f.btnGet} text="#activity_game_230" />
    <SmallButton name="BtnGo" bindNode={f.btnGo} text="#activity_game_231" />
    <Sprite name="HasGet" bindNode={f.hasGet} path={PathConfig.Img_Common.setValues('ty_txt_ylq')} height={56} />
    <Text name="Waits" bind={f.waitText} size="small" tone="faint" bold={true} />
  </Box>
));
