import { Locale } from '#core/text/Locale';
import type { EWindowType } from '#enums';
import { Alert } from '../alert';
import type { WithData } from '../WindowData';
import { WindowKit } from '../WindowKit';

export const tellUnderRepair = (): void => Alert.show(Locale('main.underRepair'));

/** Opens a window of another feature. A build may lack it: then the player is told so. */
export async function openDoor<T extends EWindowType>(type: T, ...[data]: WithData<T>): Promise<void> {
  const kit = WindowKit.instance;
  if (kit.isRegistered(type)) await kit.OpenWindow<EWindowType>(type, data);
  else tellUnderRepair();
}
