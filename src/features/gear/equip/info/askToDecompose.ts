import { ItemIconParamsInfo } from '#config/values';
import { dal } from '#core/dal';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { EFunctionOpenId } from '#enums';
import type { RoleEquipInfo } from '#roles/records';
import { Alert, ConfirmWindow } from '#ui/kit/alert';
import { isOpenOrTell } from '#ui/kit/nav/functions';
import { pieceName } from '../views/pieces';

export function askToDecompose(piece: RoleEquipInfo): void {
  if (piece.lock) {
    Alert.show(Locale('equip.isLocked'));
    return;
  }
  if (!isOpenOrTell(EFunctionOpenId.ALTAR)) return;
  const returns = dal.roleEquip
    .getRoleEquipDecomponse1(piece)
    .map(({ type, id, amount }) => `${new ItemIconParamsInfo(type, id).name}×${amount}`);
  ConfirmWindow.open({
    content: LocaleFormat('equip.decomposeAsk', pieceName(piece), returns.join('、')),
    onOK: () => dal.roleEquip.RoleEquipDecompose([{ instanceId: piece.instanceId, num: 1 }]),
  });
}
