import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import { type ServerSwitchInfo, ServerSwitchService } from '#protocol/serverSwitch';

/** The functions that the server has switched on or off. A switch holds until the server turns it again. */
export class ServerFunctionOpen extends CompBase {
  readonly evtSwitchFunction = new Event(this);
  private readonly _switches = new Map<number, ServerSwitchInfo>();

  override onServerConnect(server: Server): void {
    new ServerSwitchService(server).on('GetServerSwitchListMsg', ({ infos }) => {
      for (const info of infos) this._switches.set(info.switchType, info);
      this.evtSwitchFunction.trigger();
    });
  }

  /** Nothing for a function that the server leaves to its conditions. */
  getFunctionInfo(switchType: number): ServerSwitchInfo | undefined {
    return this._switches.get(switchType);
  }
}
