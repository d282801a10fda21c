import type { PacketOut } from './packets';

export type PacketHandler = (content: Uint8Array) => unknown;

/** What a service needs of its connection. The client and the local server each bring their own. */
export interface Connection {
  registerHandler(id: number, callback: PacketHandler, target?: object): unknown;
  send(packet: PacketOut): void;
  /** Converts a received text into the script that the player reads. Without it, texts stay as they come. */
  readonly transcribe?: (text: string) => string;
}
