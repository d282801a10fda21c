import type { NativeFiles } from '../../update/NativeFiles';

/** How Android names a method without an argument, and one that takes a text. */
export type Signature = '()V' | '(Ljava/lang/String;)V';

/** Carries named messages to the phone's side and its answers back. */
export interface NativeBridge {
  /** Takes the answers. */
  onNative: ((message: string) => void) | undefined;
  sendToNative(name: string, argument: string): void;
}

/** What the phone's app offers to the game that runs in it, under the global name `nativeHost`. */
export interface NativeHost {
  /** Calls a static method of the Android activity. */
  callStaticMethod?(name: string, signature: Signature, argument?: string): void;
  readonly bridge?: NativeBridge;
  readonly files?: NativeFiles;
  /** Starts the game's page anew, with the scripts that are on the device now. */
  reload?(): void;
}

/** Nothing in a browser. */
export const nativeHost = (): NativeHost | undefined => (globalThis as { nativeHost?: NativeHost }).nativeHost;

export function callActivity(method: string, argument?: string): void {
  const host = nativeHost();
  if (!host?.callStaticMethod) console.error(`The activity's method ${method} cannot be called: there is no activity`);
  else if (argument === undefined) host.callStaticMethod(method, '()V');
  else host.callStaticMethod(method, '(Ljava/lang/String;)V', argument);
}

/** `sender` is who the log names. */
export function sendToNative(sender: string, name: string, argument = ''): void {
  console.log(`${sender}: sendToNative -> ${name}`);
  const bridge = nativeHost()?.bridge;
  if (bridge) bridge.sendToNative(name, argument);
  else console.error(`${sender}: native.bridge is not available`);
}
