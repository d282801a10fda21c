import { dal } from '#core/dal';
import { EActivityType } from '#enums';
import { RecordWindow } from '../frame';
import type { WishActivityInfo } from '../records';

/** A popup over the wish list that runs. */
export abstract class WishWindow<Data = undefined> extends RecordWindow<WishActivityInfo, Data> {
  protected get record(): WishActivityInfo | undefined {
    return dal.activity.recordOf(EActivityType.WISH_LIST);
  }
}
