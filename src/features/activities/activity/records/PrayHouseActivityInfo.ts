import { EActivityType } from '#enums';
import { Base_ActivityInfo } from './Base_ActivityInfo';

export class PrayHouseActivityInfo extends Base_ActivityInfo {
  override readonly type = EActivityType.PRAY_HOUSE;
}
