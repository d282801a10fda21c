import { RecordWindow } from '../frame';
import type { WitchAdventureActivityInfo } from '../records';

export interface StreetData {
  readonly info: WitchAdventureActivityInfo;
}

/** A popup over the street whose record it was opened with. */
export abstract class StreetWindow<Data extends StreetData = StreetData> extends RecordWindow<
  WitchAdventureActivityInfo,
  Data
> {
  protected get record(): WitchAdventureActivityInfo {
    return this.initData.info;
  }
}
