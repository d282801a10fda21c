/** Eight byte values. They only tell this game's frames from others: what keeps a connection private is TLS. */
export type PacketKey = readonly number[];

const ID_LENGTH = 2;

/** The same operation masks and unmasks. */
function mask(bytes: Uint8Array, key: PacketKey): Uint8Array {
  for (let i = 0; i < bytes.length; i++) bytes[i] ^= key[i % key.length];
  return bytes;
}

/** A message on its way out. On the wire: the id in two bytes, the high one first, then the body, all masked. */
export class PacketOut {
  constructor(
    readonly packetID: number,
    readonly content: Uint8Array,
    /** Whether it may be sent again after a lost connection. */
    readonly isRepeatable = false,
  ) {}

  bytes(key: PacketKey): Uint8Array {
    const bytes = new Uint8Array(ID_LENGTH + this.content.length);
    bytes[0] = this.packetID >> 8;
    bytes[1] = this.packetID;
    bytes.set(this.content, ID_LENGTH);
    return mask(bytes, key);
  }
}

/** A frame as it arrived. */
export class PacketIn {
  readonly packetID: number;
  readonly content: Uint8Array;

  constructor(frame: Uint8Array, key: PacketKey) {
    if (frame.length < ID_LENGTH) throw new RangeError(`A frame of ${frame.length} bytes holds no message id`);
    const bytes = mask(frame.slice(), key);
    this.packetID = (bytes[0] << 8) | bytes[1];
    this.content = bytes.subarray(ID_LENGTH);
  }
}
