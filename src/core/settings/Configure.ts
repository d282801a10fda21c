import { engine, type Size } from '#engine';
import { ELangType, ERechargePriceType } from '#enums';
// Adds `setValues` to texts. Imported here, since every program starts from the settings.
import '../extensions';
import { UserDefault } from '../storage/UserDefault';
import { buildSettings } from './buildSettings';
import { EChannelCode } from './EChannelCode';

/** The paths that are added to an address begin with a slash. */
const withoutSlash = (address: string): string => address.replace(/\/$/, '');

/** The build settings, and what follows from them and from the device. */
export const Configure = {
  ...buildSettings,

  /** The language of the game: the one that the player has chosen, else that of the build or the device. */
  get i18n(): ELangType {
    const chosen = UserDefault.getNumberForKey('langType');
    if (chosen === ELangType.CN || chosen === ELangType.TW) return chosen;
    if (buildSettings.language !== ELangType.NONE) return buildSettings.language;
    return engine.platform.script === 'Hant' ? ELangType.TW : ELangType.CN;
  },

  /** The discount edition. */
  isAI: buildSettings.channel === EChannelCode.OV_AI,

  /** Makes battles a workbench for designers, with or without fights by the server. Only development builds set it. */
  battlePreview: undefined as 'local' | 'server' | undefined,
  /** Battles write to the console what they do, and show the ids of buffs. */
  battleTrace: false,
  /** The mini-game's level editor opens after the login. Only development builds set it. */
  levelEditor: false,

  /** The visible part of the world. */
  get winSize(): Size {
    return engine.platform.screen.size;
  },

  get safeAreaSize(): Size {
    const { width, height } = engine.platform.screen.safeArea;
    return { width, height };
  },

  /** What the screens are designed for. */
  originSize: { width: 640, height: 1136 } as Size,

  getRemoteAssetURL: (): string => buildSettings.remoteAssetURL,
  getHubSite: (): string => withoutSlash(buildSettings.hubSite),
  getReportApi: (): string => withoutSlash(buildSettings.reportApi),
  getPayType: (): ERechargePriceType => buildSettings.priceType,
  /** The sign before a price; prices in dollars show two decimals. */
  getPayIconStr: (payType: ERechargePriceType): string => (payType === ERechargePriceType.OVERSEAS ? '$' : '￥'),
};
