/** One file of the configuration and what the game asks it. */
export abstract class TemplateBase {
  private _buffer: Uint8Array = new Uint8Array();

  constructor(
    readonly name: string,
    readonly priority = 1,
  ) {}

  /** The file's bytes, empty until it is loaded. */
  get buffer(): Uint8Array {
    return this._buffer;
  }

  save(bytes: Uint8Array): void {
    this._buffer = bytes;
  }

  /** Opens the saved bytes; throws for a corrupted file. */
  abstract parse(): void;
}
