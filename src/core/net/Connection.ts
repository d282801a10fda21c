import type { PacketOut } from './packets';

export type PacketHandler = (content: Uint8Array) => unknown;

/** What a service needs of the line to the other end. */
export interface Connection {
  registerHandler(id: number, callback: PacketHandler, target?: object): unknown;
  send(packet: PacketOut): void;
  /** Writes a received text as this end reads it; without it, texts stay as they come. */
  readonly transcribe?: (text: string) => string;
}
