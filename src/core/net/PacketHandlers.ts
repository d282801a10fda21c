import type { PacketHandler } from './Connection';
import { PacketIn, type PacketKey } from './packets';

interface Handler {
  readonly callback: PacketHandler;
  readonly callbackTarget: object | undefined;
}

const hex = (id: number) => id.toString(16);

/** One handler a message id. A packet that fails is logged and never keeps the next one from being handled. */
export class PacketHandlers {
  private readonly listenerHandlers = new Map<number, Handler>();

  registerHandler(id: number | undefined, callback: PacketHandler, callbackTarget?: object): this {
    if (id === undefined) {
      console.warn('not exist protocol code.');
      return this;
    }
    if (this.listenerHandlers.has(id)) throw new Error(`request duplicate protocol regist:${hex(id)} ${id}`);
    this.listenerHandlers.set(id, { callback, callbackTarget });
    return this;
  }

  receive(frame: Uint8Array, key: PacketKey): void {
    try {
      this.dispatch(new PacketIn(frame, key));
    } catch (error) {
      console.error('packet dropped.', error);
    }
  }

  private dispatch({ packetID, content }: PacketIn): void {
    const handler = this.listenerHandlers.get(packetID);
    if (!handler) {
      console.warn(`not found packetIn received:0x${hex(packetID)}`);
      return;
    }
    try {
      const result = handler.callback.call(handler.callbackTarget, content);
      if (result instanceof Promise) result.catch(error => console.error(`process packet=${packetID} fail.1`, error));
    } catch (error) {
      console.error(`process packet=0x${hex(packetID)} fail.2`, error);
    }
  }
}
