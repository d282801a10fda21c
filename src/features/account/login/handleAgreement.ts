import { Configure } from '#core/settings/Configure';
import { Locale } from '#core/text/Locale';
import { ELangType, EWindowType } from '#enums';
import { WindowKit } from '#ui/kit/WindowKit';

/** The place in a document where it goes on in traditional script. */
const TRADITIONAL = '#hant';

/** Opens the document behind a link: odd links lead to the user agreement, even ones to the privacy policy. */
export function handleAgreement(link: 1 | 2 | 3 | 4): void {
  const address = link % 2 === 1 ? Configure.agreementURL : Configure.privacyURL;
  const url = Configure.i18n === ELangType.TW ? address + TRADITIONAL : address;
  WindowKit.instance.OpenWindow(EWindowType.AGREEMENT, { title: Locale(`login_agreement_${link}`), url });
}
