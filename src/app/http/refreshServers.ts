import { UIRoot } from '#core/UIRoot';
import { SDK } from '../channels/SDK';
import { ServerList } from './ServerList';

/** Looks what has changed since the login, while the player waits. After a failure the list stays as it was. */
export async function refreshServers(): Promise<void> {
  UIRoot.instance.onLoadingStart();
  await ServerList.instance.loadingServerList(SDK.getUser()?.account).catch(console.error);
  UIRoot.instance.onLoadingFinish();
}
