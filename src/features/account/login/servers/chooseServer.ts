import { type ServerEntry, ServerList } from '#app/http/ServerList';
import { dal } from '#core/dal';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { Alert, ConfirmWindow } from '#ui/kit/alert';
import { WindowKit } from '#ui/kit/WindowKit';

/** The states of a server, as the login service numbers them. */
enum Status {
  UPKEEP = 1,
  CLOSED = 2,
  FULL = 3,
}

function select(server: ServerEntry): void {
  dal.session.evtSelectedServerClose.trigger(server);
  WindowKit.instance.CloseView();
}

/** Selects a server. A player who is in the game already has to confirm the change. */
function offer(server: ServerEntry): void {
  if (!ServerList.instance.isInGame) select(server);
  else if (server.serverId === dal.session.serverId) Alert.show(Locale('you.current.inserver'));
  else ConfirmWindow.open({ content: LocaleFormat('sure.tochange.server', server.name), onOK: () => select(server) });
}

/** The message for a player who chooses a server that takes no logins. */
export const whyClosed = ({ status, upkeepMessage }: ServerEntry): string =>
  status === Status.FULL ? Locale('server.limit.show') : upkeepMessage || Locale('start_game_tip_maintain');

export const isStillClosed = ({ time }: ServerEntry): boolean => time > ServerList.instance.goingToOpenTime;

/** A tap on a server in the list of all. */
export function chooseServer(server: ServerEntry): void {
  if (!server.openServer) Alert.show(whyClosed(server));
  else if (isStillClosed(server)) Alert.show(Locale('server.not.openTime'));
  else offer(server);
}

/** A tap on a server where the player has a role: only its status counts. */
export function chooseOwnServer(server: ServerEntry): void {
  if (server.status === Status.UPKEEP) Alert.show(Locale('start_game_tip_maintain'));
  else if (server.status === Status.CLOSED) Alert.show(Locale('server.alert.closereg'));
  else offer(server);
}
