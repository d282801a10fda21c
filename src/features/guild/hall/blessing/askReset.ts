import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { resource } from '#core/text/rewards';
import { type EGuildWishType, EHeadResType, type EOutlineType } from '#enums';
import { iconOf } from '#ui/items/icon';
import { Alert, ConfirmWindow } from '#ui/kit/alert';
import { resetPrice } from './rules';

const { LING_SHI } = EHeadResType;

export function askReset(type: EGuildWishType, job: EOutlineType): void {
  const wishes = dal.guildWishV2;
  if (!wishes.judgeCanReset(type, job)) {
    Alert.show(Locale('xianzubiyou.not.reset'));
    return;
  }
  const price = wishes.isFirstReset(type, job) ? 0 : resetPrice(dal.tploader);
  const cost = resource(LING_SHI, price);
  ConfirmWindow.open({
    content: LocaleFormat(`guild.blessing.askReset.${type}`, PathConfig.Img_ResIcon.setValues(LING_SHI), price),
    costList: [iconOf(cost)],
    onOK() {
      if (dal.user.purse.canPay(cost)) wishes.guildWishResetReq(type, job);
      else Alert.show(Locale('common_your_yuanbao'));
    },
  });
}
