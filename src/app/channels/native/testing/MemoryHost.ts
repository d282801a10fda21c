import { Configure } from '#core/settings/Configure';
import { MemoryFiles } from '../../../update/NativeFiles';
import type { NativeBridge, NativeHost, Signature } from '../NativeHost';

type Settings = Partial<Pick<typeof Configure, 'channel' | 'platform' | 'closeHotUpdateRes'>>;

/** A phone's app in memory: it notes what the game asks for, and tests answer in its place. */
export class MemoryHost implements NativeHost {
  /** The activity's methods that were called, with their texts. */
  readonly calls: (readonly [method: string, signature: Signature, argument?: string])[] = [];
  /** What went over the bridge. */
  readonly sent: (readonly [name: string, argument: string])[] = [];
  readonly files = new MemoryFiles();
  reloads = 0;
  readonly bridge: NativeBridge = {
    onNative: undefined,
    sendToNative: (name, argument) => void this.sent.push([name, argument]),
  };

  callStaticMethod(...call: MemoryHost['calls'][number]): void {
    this.calls.push(call);
  }

  /** A message of the native side. */
  answer(message: object): void {
    this.bridge.onNative?.(JSON.stringify(message));
  }

  reload(): void {
    this.reloads++;
  }

  /** Lets the game believe that it runs in this app, as a build with these settings; gives what ends that. */
  install(settings: Settings): () => void {
    const { channel, platform, closeHotUpdateRes } = Configure;
    Object.assign(Configure, settings);
    Object.assign(globalThis, { nativeHost: this });
    return () => {
      Object.assign(Configure, { channel, platform, closeHotUpdateRes });
      Object.assign(globalThis, { nativeHost: undefined, nativeSDK: undefined });
    };
  }
}
