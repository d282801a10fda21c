import { ActTreasureInfo, type GetActDataResp } from '#protocol/activity';
import { Base_ActivityInfo } from './Base_ActivityInfo';

/** An activity with a passport. */
export class PassActivityInfo extends Base_ActivityInfo {
  treasure = new ActTreasureInfo();

  override fill(data: GetActDataResp): void {
    super.fill(data);
    this.treasure = data.treasure ?? new ActTreasureInfo();
  }
}
