import { EActivityType } from '#enums';
import type { ActAdventureInfo, GetActDataResp } from '#protocol/activity';
import { Base_ActivityInfo } from './Base_ActivityInfo';

export class WitchAdventureActivityInfo extends Base_ActivityInfo {
  override readonly type = EActivityType.WITCH_ADVENTURE;
  advInfo: ActAdventureInfo | null = null;

  override fill(data: GetActDataResp): void {
    super.fill(data);
    this.advInfo = data.advInfo;
  }
}
