import { dal } from '#core/dal';
import { EActivityType as Type } from '#enums';
import { ArmorBookActivityInfo } from './ArmorBookActivityInfo';
import { Base_ActivityInfo } from './Base_ActivityInfo';
import { GuiGuActivityInfo } from './GuiGuActivityInfo';
import { PrayHouseActivityInfo } from './PrayHouseActivityInfo';
import { SmeltMedalActivityInfo } from './SmeltMedalActivityInfo';
import { WishActivityInfo } from './WishActivityInfo';
import { WitchAdventureActivityInfo } from './WitchAdventureActivityInfo';

const types = {
  [Type.GUI_GU_FREELY]: { Record: GuiGuActivityInfo, redPointKey: 'guiGuFreely' },
  [Type.SMELT_MEDAL]: { Record: SmeltMedalActivityInfo, redPointKey: 'smeltMedal' },
  [Type.WISH_LIST]: { Record: WishActivityInfo, redPointKey: 'wishList' },
  [Type.ARMOR_BOOK]: { Record: ArmorBookActivityInfo, redPointKey: 'armorBook' },
  [Type.WITCH_ADVENTURE]: { Record: WitchAdventureActivityInfo, redPointKey: 'huaDengStreet' },
  [Type.PRAY_HOUSE]: { Record: PrayHouseActivityInfo, redPointKey: 'prayHouse' },
} as const;

/** The types of activity that have a record of their own. */
export type RecordType = keyof typeof types;
export type RecordOf<T extends RecordType> = InstanceType<(typeof types)[T]['Record']>;

const hasRecord = (type: Type): type is RecordType => type in types;

export function createActivityInfo({ actId }: { readonly actId: number }): Base_ActivityInfo {
  const type = dal.tploader.activity.getTpl(actId).type();
  return hasRecord(type) ? new types[type].Record(actId) : new Base_ActivityInfo(actId);
}

export const redPointKeysOf = (type: Type): string[] => (hasRecord(type) ? [types[type].redPointKey] : []);
