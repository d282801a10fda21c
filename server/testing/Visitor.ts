import { setImmediate } from 'node:timers/promises';
import type { Connection } from '#core/net/Connection';
import type { PacketOut } from '#core/net/packets';
import { Server } from '#core/net/Server';
import { buildSettings } from '#core/settings/buildSettings';
import { socketPair } from '#engine/platform/memory/socketPair';
import type { Socket } from '#engine/platform/Platform';
import { LoginService } from '#protocol/login';
import type { GameServer } from '../frame/GameServer';
import { services } from './services';

const { login, session } = buildSettings.packetKeys;

export type FirstPacket = 'LoginMsg' | 'ReConnectRequest' | 'HeartBeatRequest';
type Heard = [name: string, message: Readonly<Record<string, unknown>>];

/** A socket to a server in memory. */
function reach(server: GameServer): Socket {
  const [near, far] = socketPair();
  server.accept(far);
  return near;
}

/** A client without the game: it can say everything and notes what it hears. */
export class Visitor {
  private readonly connection: Server;
  private readonly built = new Map<unknown, unknown>();
  private heard: Heard[] = [];
  private readonly awaited = new Map<string, () => void>();
  isClosed = false;

  constructor(
    server: GameServer | (() => Socket),
    readonly accountId = '云游客',
  ) {
    const open = typeof server === 'function' ? server : () => reach(server);
    this.connection = new Server(open, { request: login, response: session });
    this.connection.evtClose.attach(() => {
      this.isClosed = true;
    });
    for (const service of services) {
      const built = new service(this.connection);
      this.built.set(service, built);
      for (const name of Object.keys(service.rows.on))
        built.on(name, message => {
          this.heard.push([name, message as never]);
          this.awaited.get(name)?.();
        });
    }
  }

  service<Service>(of: new (connection: Connection) => Service): Service {
    return this.built.get(of) as Service;
  }

  send(packet: PacketOut): void {
    this.connection.send(packet);
  }

  /** Opens the connection, and sends nothing yet. */
  async connect(): Promise<void> {
    this.isClosed = false;
    this.connection.requestKey = login;
    await this.connection.connect('');
  }

  /** Connects, and says who is there with the first packet. Returns what is answered. */
  async enter(message: FirstPacket = 'LoginMsg', identity = {}): Promise<Heard[]> {
    await this.connect();
    const { accountId } = this;
    const code = buildSettings.developmentCode;
    const said = { accountId, validateCode: code, serverId: 1, channel: 'dk', ...identity };
    // A heartbeat has none of these fields, and leaves them out.
    this.service(LoginService)[message](said as never);
    this.connection.requestKey = session;
    return this.hear();
  }

  /** Logs in to a server that takes its time. Returns all messages up to `EnterGame`. */
  async enterGame(): Promise<Heard[]> {
    const early = await this.enter();
    this.heard.unshift(...early);
    return this.hearUntil('EnterGame');
  }

  /** What came since the last time. */
  async hear(): Promise<Heard[]> {
    await setImmediate();
    return this.heard.splice(0);
  }

  /** Ends at the very moment at which the next message of this name comes. */
  next(name: string): Promise<void> {
    return new Promise(resolve => this.awaited.set(name, resolve));
  }

  /** What came until a message of this name, for a server that takes its time. */
  async hearUntil(name: string): Promise<Heard[]> {
    while (!this.isClosed && !this.heard.some(([heard]) => heard === name)) await setImmediate();
    return this.hear();
  }
}
