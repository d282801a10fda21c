import { dal } from '#core/dal';
import { firstTime } from '#core/storage/firstTime';
import { ENoviceStepType, EWindowType } from '#enums';
import { completeNoviceGuide } from '#ui/guide/GuideUtils';
import { WindowKit } from '#ui/kit/WindowKit';

export function completeIfDue(step: ENoviceStepType): void {
  if (dal.guide.isNeedGuide(step)) completeNoviceGuide(step);
}

/** What is said after a won or a lost layer, once for each player. The first words of comfort lead on to the boxes. */
export function talkAfterFight(climbId: number, isWin: boolean): void {
  const { climbTpl } = dal.tploader;
  const row = climbTpl.getTplById(climbId);
  const dialog = isWin ? row?.successDialog() : row?.failDialog();
  const key = `${isWin ? 'climbSuccessDialog' : 'climbFailDialog'}_${climbId}_${dal.session.playerInfo?.playerId}`;
  if (!dialog || !firstTime(key)) return;
  const isFirstComfort = !isWin && climbTpl.getFirstFailDialogTpl()?.id() === climbId;
  WindowKit.instance.OpenWindow(EWindowType.POSTWAR_CHAT, {
    dialogList: dialog.split(','),
    endCallBack: () => isFirstComfort && completeIfDue(ENoviceStepType.FAIL_BZS_BOSS_DIALOG_CLOSE),
  });
}
