import { Locale } from '#core/text/Locale';
import type { EWindowType } from '#enums';
import { Alert } from '#ui/kit/alert';
import type { WithData } from '#ui/kit/WindowData';
import { WindowKit } from '#ui/kit/WindowKit';

export const tellUnderRepair = (): void => Alert.show(Locale('main.underRepair'));

/** Opens the window behind a door of the main screen. A build may lack it: then the door says so. */
export async function openDoor<T extends EWindowType>(type: T, ...[data]: WithData<T>): Promise<void> {
  const kit = WindowKit.instance;
  if (kit.isRegistered(type)) await kit.OpenWindow<EWindowType>(type, data);
  else tellUnderRepair();
}
