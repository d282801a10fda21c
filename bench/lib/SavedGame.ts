import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { MemoryStorage as Device, MemoryPlatform } from '#engine/platform/memory/MemoryPlatform';
import { Store } from '#server/frame/Store';
import { MemoryStorage } from '#server/store/MemoryStorage';

type Entries = readonly (readonly [string, string])[];

interface Texts {
  readonly day: number;
  readonly time: number;
  readonly device: Entries;
  readonly server: Entries;
}

/** What the device and the server remember of a game on some day, which a file can keep. */
export class SavedGame {
  readonly platform: MemoryPlatform;
  readonly store: Store;
  /** Days played. */
  readonly day: number;
  private readonly server: MemoryStorage;

  private constructor({ day, time, device, server }: Partial<Texts> = {}) {
    const storage = new Device();
    for (const [key, value] of device ?? []) storage.set(key, value);
    this.platform = new MemoryPlatform(storage);
    if (time) this.platform.time = time;
    this.server = new MemoryStorage(new Map(server));
    this.store = new Store(this.server);
    this.day = day ?? 0;
  }

  /** A new game where there is no file. */
  static read(file?: string): SavedGame {
    return new SavedGame(file ? (JSON.parse(readFileSync(file, 'utf8')) as Texts) : undefined);
  }

  write(folder: string, day: number): void {
    const { platform, server } = this;
    const texts: Texts = { day, time: platform.time, device: [...platform.storage.entries], server: [...server.texts] };
    mkdirSync(folder, { recursive: true });
    writeFileSync(join(folder, `${day}.json`), JSON.stringify(texts));
  }
}
