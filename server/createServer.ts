import { features } from './features';
import { GameServer, type ServerParts } from './frame/GameServer';

/** The game server with all its features, still without sockets: `server.accept(socket)` lets a player in. */
export const createServer = (parts: ServerParts): GameServer => new GameServer(parts, features);
