import { Configure } from '#core/settings/Configure';
import { Locale, LocaleErrorCode, LocaleFormat } from '#core/text/Locale';
import { ErrorCode } from '#enums';
import { Alert, ConfirmWindow } from '#ui/kit/alert';
import { priceText } from '#ui/kit/widgets/GiftPriceTextComp';
import { HttpClient } from '../http/HttpClient';
import type { SDKPayOrder, SDKUser } from './SDKAdapter';

/** Stands in for a channel's cash desk: it shows the order, and takes no money. */
export function askForDevPayment(order: SDKPayOrder, user: SDKUser): void {
  ConfirmWindow.open({
    title: Locale('pay.dev.title'),
    content: LocaleFormat('pay.dev.order', Locale(order.goodsName), priceText(Number(order.amount))),
    extraContent: Locale('pay.dev.noMoney'),
    okBtnStr: Locale('pay.dev.confirm'),
    onOK: () => tellPaid(order, user),
  });
}

/** The purchase itself comes back over the game's connection. */
async function tellPaid({ notifyUrl, orderNum, role_id }: SDKPayOrder, { validateCode }: SDKUser): Promise<void> {
  const address = String(notifyUrl);
  const client = new HttpClient(address.startsWith('/') ? Configure.getHubSite() : '');
  try {
    const { code } = (await client.postJson(address, { orderNum, playerId: role_id, validateCode })) as {
      code: ErrorCode;
    };
    if (code !== ErrorCode.OK) Alert.show(LocaleErrorCode(code));
  } catch {
    Alert.show(Locale('pay.dev.failed'));
  }
}
