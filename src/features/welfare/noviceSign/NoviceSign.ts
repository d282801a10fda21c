import type { tpl } from '#config/schema';
import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import { SystemFunctionIdDefine } from '#enums';
import { type NoviceSignInfo, NoviceSignService } from '#protocol/noviceSign';
import { isFunctionOpen } from '#ui/kit/nav/functions';

/** The kind of this sign-in that pays for time online. */
const HUNDRED_DRAWS = 2;

export class NoviceSign extends CompBase {
  noviceSignService!: NoviceSignService;
  readonly evtInfoUpdate = new Event(this);
  info: NoviceSignInfo | undefined;

  override onServerConnect(server: Server): void {
    this.noviceSignService = new NoviceSignService(server);
  }

  get isSevenFinish(): boolean {
    return false;
  }

  get isTenFinish(): boolean {
    return false;
  }

  /** Whether the hundred draws are on offer. */
  checkNoviceOpen(): boolean {
    if (!this.info?.types.includes(HUNDRED_DRAWS) || this.isTenFinish) return false;
    return isFunctionOpen(SystemFunctionIdDefine.NOVICE_SIGN);
  }

  /** The first prize of them that can be claimed. */
  getHasCanGet(): tpl.RewardInfo | null {
    return null;
  }

  GetNoviceSignInfo(): void {}
}
