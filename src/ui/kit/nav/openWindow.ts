import type { EWindowType } from '#enums';
import type { WithData } from '../WindowData';
import { WindowKit } from '../WindowKit';

/** `OpenWindow` in short, for tables that say in one line each where a button or a door leads. */
export const openWindow = <T extends EWindowType>(type: T, ...[data]: WithData<T>) =>
  WindowKit.instance.OpenWindow<EWindowType>(type, data);
