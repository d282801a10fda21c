import type { ItemIconParamsInfo } from '#config/values';
import { Locale } from '#core/text/Locale';
import { EWindowType } from '#enums';
import { guideSpot } from '#ui/guide';
import { ConfirmWindow } from '#ui/kit/alert';
import { WindowKit } from '#ui/kit/WindowKit';
import type { RoleInfo } from '../records';
import { risenSkills } from './risenSkills';

/** A break that teaches something shows it; any other is a plain question. */
export function askForBreak(oldInfo: RoleInfo, costList: readonly ItemIconParamsInfo[], onOK: () => unknown): void {
  const newInfo = oldInfo.copy({ level: oldInfo.level + 1 });
  const newSkill = risenSkills({ oldInfo, newInfo }).at(0)?.newSkill;
  if (newSkill) {
    WindowKit.instance.OpenWindow(EWindowType.ROLE_INFO_BREAK_CONFIRM, { oldInfo, newInfo, newSkill, costList, onOK });
    return;
  }
  const question = ConfirmWindow.open({
    title: Locale('equip_game_96'),
    content: Locale('role_game_264'),
    costList,
    onOK,
  });
  guideSpot(question, 'roleBreakConfirm', () => question.okBtn);
}
