import type { PacketOut } from '#core/net/packets';
import { buildSettings } from '#core/settings/buildSettings';
import type { Socket } from '#engine/platform/Platform';
import { ErrorCode } from '#enums';
import { makeRealms, type Realm } from '../realms';
import type { Content } from './Content';
import { Player, type Push } from './Player';
import { Reception } from './Reception';
import type { Store } from './Store';

export interface Clock {
  /** Milliseconds since 1970. */
  now(): number;
  after(milliseconds: number, call: () => void): void;
}

/** A connection, whatever carries it. */
export interface ServerSocket extends Pick<Socket, 'onMessage' | 'onClose' | 'send'> {
  /** A code other than 1000 is a lost line. */
  close(code?: number): void;
}

/**
 * Answers a player's requests, from the login until the line is gone. What it returns pushes the feature's whole state,
 * after each login and reconnect.
 */
export type Feature = (player: Player) => Push | void;

/** What somebody who tries how the client copes can turn while the server runs. */
interface Switches {
  /** Milliseconds that every message waits before it leaves. */
  delay: number;
  /** Milliseconds that the server's clock is ahead. */
  clockAhead: number;
  /** Codes other than OK refuse. */
  loginAnswer: ErrorCode;
  reconnectAnswer: ErrorCode;
  /** Functions by id: false closes one for everybody. */
  readonly functions: Map<number, boolean>;
}

export interface ServerParts {
  readonly clock: Clock;
  readonly store: Store;
  readonly content: Content;
}

/** Player ids name the realm: 10,000,007 is the seventh player of realm 1. */
const REALM = 10_000_000;

/** The game server without its sockets. */
export class GameServer {
  readonly clock: Clock;
  readonly store: Store;
  readonly content: Content;
  readonly realms: readonly Realm[] = makeRealms();
  readonly keys = buildSettings.packetKeys;
  readonly switches: Switches = {
    delay: 0,
    clockAhead: 0,
    loginAnswer: ErrorCode.OK,
    reconnectAnswer: ErrorCode.OK,
    functions: new Map(),
  };
  readonly startTime: number;
  private readonly players = new Map<number, Player>();
  /** What waits for the running work to be on the disk; nothing while no work is running. */
  private waiting: (() => void)[] | undefined;

  constructor(
    { clock, store, content }: ServerParts,
    readonly features: readonly Feature[],
  ) {
    this.clock = clock;
    this.store = store;
    this.content = content;
    this.startTime = clock.now();
  }

  now(): number {
    return this.clock.now() + this.switches.clockAhead;
  }

  accept(socket: ServerSocket): void {
    new Reception(this, socket);
  }

  /**
   * All that changes the state goes through here: nothing is sent before it is saved, and nothing if it fails. Work
   * within work is part of it.
   */
  run<T>(work: () => T): T {
    if (this.waiting) return work();
    const waiting: (() => void)[] = [];
    this.waiting = waiting;
    let result: T;
    try {
      result = this.store.transact(work);
    } finally {
      this.waiting = undefined;
    }
    for (const call of waiting) call();
    return result;
  }

  /** Whatever touches a line waits here, so that work that fails leaves the lines as they were. */
  onceSaved(call: () => void): void {
    if (!this.waiting) throw new Error('Nothing is sent outside of run(…)');
    this.waiting.push(call);
  }

  send(socket: ServerSocket, packet: PacketOut): void {
    this.delayed(() => socket.send(packet.bytes(this.keys.session)));
  }

  /** Hears nothing more from there. */
  close(socket: ServerSocket): void {
    socket.onMessage = undefined;
    this.delayed(() => socket.close());
  }

  private delayed(call: () => void): void {
    if (this.switches.delay > 0) this.clock.after(this.switches.delay, call);
    else call();
  }

  /** Nothing for an id that no player has. */
  player(id: number): Player | undefined {
    return this.store.has(`player/${id}/record`) ? this.playerOf(id) : undefined;
  }

  addPlayer(realmId: number): Player {
    const count = this.store.get(`realm/${realmId}/players`, () => ({ last: 0 }));
    return this.playerOf(realmId * REALM + ++count.last);
  }

  removePlayer({ id }: Player): void {
    this.store.delete(`player/${id}`);
    this.players.delete(id);
  }

  /** Tells everybody who is here the whole state again, for switches that were turned meanwhile. */
  pushState(): void {
    this.run(() => {
      for (const player of this.players.values()) player.pushState();
    });
  }

  /** Loses all lines without a word. */
  cutLines(): void {
    for (const player of this.players.values()) player.cutLine();
  }

  private playerOf(id: number): Player {
    const realm = this.realms.find(({ id: realmId }) => realmId === Math.floor(id / REALM));
    if (!realm) throw new Error(`Player ${id} belongs to no realm`);
    const player = this.players.get(id) ?? new Player(this, id, realm);
    this.players.set(id, player);
    return player;
  }
}
