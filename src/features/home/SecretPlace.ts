import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import type { ECampType } from '#enums';
import { SecretPlaceService } from '#protocol/secretPlace';
import type { ReadonlyAttrMap } from '#roles/records';

export class SecretPlace extends CompBase {
  secretPlaceService!: SecretPlaceService;

  override onServerConnect(server: Server): void {
    this.secretPlaceService = new SecretPlaceService(server);
  }

  /** What the resonance gives the roles of a camp. After each change: `dal.role.updateAllRoleData()`. */
  calculateGodAttrbuteAddition(_camp: ECampType): ReadonlyAttrMap {
    return new Map();
  }
}
