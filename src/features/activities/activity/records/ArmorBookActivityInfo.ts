import { EActivityType } from '#enums';
import { PassActivityInfo } from './PassActivityInfo';

export class ArmorBookActivityInfo extends PassActivityInfo {
  override readonly type = EActivityType.ARMOR_BOOK;
}
