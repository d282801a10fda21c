import { ItemIconParamsInfo } from '#config/values';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { resource } from '#core/text/rewards';
import { EHeadResType } from '#enums';
import { Alert, ConfirmWindow } from '#ui/kit/alert';

const MONEY = EHeadResType.LING_SHI;

/** Offers room for more roles. */
export function askToEnlargeBag(): void {
  const { constantTpl } = dal.tploader;
  if (dal.role.getRolePackNum() >= constantTpl.getConstantValue('role.pack.limit.num')) {
    Alert.show(Locale('role_addRoleBag_max'));
    return;
  }
  const price = constantTpl.getConstantValue('role.pack.buy.sycee');
  const places = constantTpl.getConstantValue('role.pack.buy.num');
  const cost = new ItemIconParamsInfo(MONEY, 0, price);
  ConfirmWindow.open({
    title: Locale('chuandaoping_game_18'),
    content: LocaleFormat('role_buyNum_tips', PathConfig.Img_ResIcon.setValues(MONEY), price, places),
    costList: [cost],
    onOK: () => {
      if (dal.user.purse.canPay(resource(MONEY, price))) dal.role.BuyRolePackRequest(1);
      else dal.goods.openItemGainWays(cost);
    },
  });
}
