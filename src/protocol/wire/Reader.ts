import { BinaryReader, getTextEncoding } from '@bufbuild/protobuf/wire';

/**
 * Reads the varints itself: the library's reader gives 64-bit integers as BigInt, which is slow and which no caller
 * wants. Reading past the end gives no byte, and with it a fault or a position beyond the end.
 */
export class Reader {
  position = 0;

  constructor(
    private readonly bytes: Uint8Array,
    private readonly transcribe = (text: string) => text,
  ) {}

  /** The lower half of a varint of up to ten bytes. */
  uint32(): number {
    const { bytes } = this;
    let byte = bytes[this.position++];
    if (byte < 128) return byte;
    let value = byte & 127;
    for (let shift = 7; shift < 70; shift += 7) {
      byte = bytes[this.position++];
      if (shift < 32) value |= (byte & 127) << shift;
      if (byte < 128) return value >>> 0;
    }
    throw new Error('a number without an end');
  }

  /** Put together from two halves of 32 bits, the upper one signed. */
  int64(): number {
    const { bytes } = this;
    let byte = bytes[this.position++];
    let low = byte & 127;
    for (let shift = 7; byte > 127 && shift < 28; shift += 7) {
      byte = bytes[this.position++];
      low |= (byte & 127) << shift;
    }
    if (byte < 128) return low;
    byte = bytes[this.position++];
    low |= byte << 28;
    let high = (byte >> 4) & 7;
    for (let shift = 3; byte > 127 && shift < 32; shift += 7) {
      byte = bytes[this.position++];
      high |= (byte & 127) << shift;
    }
    if (byte > 127) throw new Error('a number without an end');
    const value = high * 2 ** 32 + (low >>> 0);
    if (!Number.isSafeInteger(value)) throw new Error(`${value} is too large for a plain number`);
    return value;
  }

  text(isExact = false): string {
    const end = this.end();
    const { bytes, position } = this;
    this.position = end;
    const text = getTextEncoding().decodeUtf8(bytes.subarray(position, end));
    return isExact ? text : this.transcribe(text);
  }

  /** Reads a length and gives the position at which what follows ends. */
  end(): number {
    const length = this.uint32();
    const end = this.position + length;
    if (end > this.bytes.length) throw new Error(`cut off, ${end - this.bytes.length} bytes are missing`);
    return end;
  }

  /** Passes over the field whose tag begins at `start`. */
  skip(start: number): void {
    const rest = new BinaryReader(this.bytes);
    rest.pos = start;
    const [number, wireType] = rest.tag();
    rest.skip(wireType, number);
    this.position = rest.pos;
  }
}
