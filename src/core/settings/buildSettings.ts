import { ELangType, ERechargePriceType } from '#enums';
import { EChannelCode } from './EChannelCode';
import { EMiniGameType } from './EMiniGameType';
import { EPlatform } from './EPlatform';

/**
 * What one build fixes: edit this file for a build of your own. The local server reads it, too. An empty address means
 * the one that the page itself came from.
 */
export const buildSettings = {
  channel: EChannelCode.DEV as EChannelCode,
  platform: EPlatform.BROWSER as EPlatform,
  /** Sent with the request for the server list, which may differ for each application and version. */
  platformAppId: 1,
  appVerison: '1.0.0',
  /** The language until the player chooses one. `NONE`: what the device asks for, or else simplified Chinese. */
  language: ELangType.NONE as ELangType,
  priceType: ERechargePriceType.NONE as ERechargePriceType,

  /** Server list and notices. */
  hubSite: '',
  /** Analytics events and script errors. */
  reportApi: '',
  /** Stands before the paths of remote assets, of which the game has none: its files come with the page. */
  remoteAssetURL: '',
  /** Where payment providers tell that a purchase was paid, each on a path below it. */
  payNotifyFallbackUrl: '/game/pay',
  agreementURL: 'documents/agreement.html',
  privacyURL: 'documents/privacy.html',

  /** Both ends mask packets with these: `login` the first one that the client sends, `session` all others. */
  packetKeys: {
    login: [0x3a, 0x91, 0x5c, 0x07, 0xe4, 0x68, 0xb2, 0x1d],
    session: [0xc6, 0x2f, 0x84, 0x59, 0x13, 0xda, 0x70, 0xae],
  },
  /** Proves a development login; a server that strangers can reach must not accept it. */
  developmentCode: 'dev-log-in',

  /** The development login takes the account that was typed last, and shows no window. Without one, it fails. */
  autoLogin: false,
  /** Native builds look for no newer resources. Others never do. */
  closeHotUpdateRes: true,
  isEndlessTowerModel: false,
  /** Tutorial steps wait two seconds before they open. */
  enableGuideTimeout: false,
  /** The mini-games have a tab on the main screen. */
  enableMiniGame: true,
  /** Tutorial steps and texts of the mini-game edition. */
  enableMiniGameGuide: false,
  miniGameModel: EMiniGameType.DOG as EMiniGameType,
};
