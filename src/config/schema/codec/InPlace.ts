import type { ByteBuffer } from 'flatbuffers';

/** A reader knows nothing but the file's bytes and where its record lies in them. */
export class InPlace {
  // Only declared: fields that the class defined would be set twice, which makes a reader seven times as dear.
  declare _buffer: ByteBuffer;
  declare _at: number;

  constructor(buffer: ByteBuffer, at: number) {
    this._buffer = buffer;
    this._at = at;
  }
}
