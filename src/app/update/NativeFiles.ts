/** The files on the phone, as far as its app lets the game at them. */
export interface NativeFiles {
  /** The folder that the game may write to; it ends with a slash. After the app itself was renewed it is empty again. */
  readonly writablePath: string;
  /**
   * Where the game's own files are looked up, the first folder first. What the device keeps under
   * "HotUpdateSearchPaths" holds from the next start on: the app sets it before it opens the game's page, and forgets
   * it when the app itself has been renewed.
   */
  searchPaths: readonly string[];
  /** Gives nothing for a file that is not there. */
  read(path: string): Promise<Uint8Array | undefined>;
  /** Makes the folders on the way. */
  write(path: string, bytes: Uint8Array): Promise<void>;
  /** Takes the place of a file that is there already. */
  move(from: string, to: string): Promise<void>;
}

/** A phone's files in memory. */
export class MemoryFiles implements NativeFiles {
  readonly writablePath = '/phone/';
  searchPaths: readonly string[] = ['app/'];
  readonly entries = new Map<string, Uint8Array>();

  read(path: string): Promise<Uint8Array | undefined> {
    return Promise.resolve(this.entries.get(path));
  }

  write(path: string, bytes: Uint8Array): Promise<void> {
    this.entries.set(path, bytes);
    return Promise.resolve();
  }

  move(from: string, to: string): Promise<void> {
    const bytes = this.entries.get(from);
    if (!bytes) return Promise.reject(new Error(`There is no file ${from}`));
    this.entries.delete(from);
    return this.write(to, bytes);
  }
}
