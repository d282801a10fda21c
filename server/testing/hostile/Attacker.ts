import { ErrorCode } from '#enums';
import type { Content } from '../../frame/Content';
import type { Feature } from '../../frame/Feature';
import { GameServer } from '../../frame/GameServer';
import type { Player } from '../../frame/Player';
import { bag } from '../../owned/goods';
import { amounts } from '../../owned/resources';
import { advance } from '../../progress/advance';
import { veteran } from '../../progress/Progress';
import { MemoryStorage } from '../../store/MemoryStorage';
import { NOON } from '../startServer';
import { Visitor } from '../Visitor';
import { type Request, requestsOf } from './requests';
import { hostileRecords, numbersIn } from './values';
import { WatchedStore } from './WatchedStore';

type Heard = Awaited<ReturnType<Visitor['hear']>>;

/** How many of the numbers that the server has told are tried for a field. */
const MOST_KNOWN = 4;
const LONGEST_TOLD = 120;

class CountingStorage extends MemoryStorage {
  writes = 0;

  override write(...changes: Parameters<MemoryStorage['write']>): void {
    this.writes++;
    super.write(...changes);
  }
}

/** A veteran with a changed client, on a server of their own with one more player. */
export class Attacker {
  private readonly storage = new CountingStorage();
  private readonly store = new WatchedStore(this.storage);
  private readonly server: GameServer;
  private readonly visitor: Visitor;
  private readonly players: Player[] = [];
  private readonly told: Heard = [];

  /** `unanswered` names the requests that need no answer. */
  constructor(
    content: Content,
    features: Readonly<Record<string, Feature>>,
    private readonly unanswered: readonly string[] = [],
  ) {
    const clock = { now: () => NOON, after: () => {} };
    this.server = new GameServer({ clock, store: this.store, content }, features);
    this.server.onNewPlayer = player => {
      advance(player, veteran);
      this.players.push(player);
    };
    this.visitor = new Visitor(this.server);
  }

  /** Tries all requests of a feature, and tells the first fault of each. */
  async attack(feature: Feature): Promise<string[]> {
    this.told.push(...(await this.visitor.enter()));
    await new Visitor(this.server, '路人').enter();
    const faults: string[] = [];
    for (const request of requestsOf(feature, this.players[0])) {
      const fault = await this.firstFault(request);
      if (fault) faults.push(fault);
    }
    return faults;
  }

  private async firstFault(request: Request): Promise<string | undefined> {
    for (const record of hostileRecords(request.record, field => this.known(request, field))) {
      const fault = (await this.send(request, record)) ?? (await this.send(request, record));
      if (fault) return `${request.name} ${JSON.stringify(record).slice(0, LONGEST_TOLD)}: ${fault}`;
    }
    return undefined;
  }

  /** What the request's own service told goes first; the other player's id is tried everywhere. */
  private known({ service }: Request, field: string): number[] {
    const own = this.told.filter(([name]) => name in service.rows.on);
    const told = [...numbersIn([...own, ...this.told])].filter(([name, number]) => name === field && number > 0);
    const numbers = [...new Set(told.map(([, number]) => number))].slice(0, MOST_KNOWN);
    const isAmount = /^(num|number|count|times)$/.test(field);
    return [...(isAmount || numbers.length === 0 ? [1] : []), ...numbers, this.players[1].id];
  }

  private async send({ service, name }: Request, record: object): Promise<string | undefined> {
    const { writes } = this.storage;
    this.visitor.service(service)[name](record as never);
    const heard = await this.visitor.hear();
    const refusal = heard.find(([name]) => name === 'ErrorCodeMsg')?.[1];
    if (refusal?.code === ErrorCode.UNKNOW_EXCEPTION) return 'it throws';
    if (refusal) return this.storage.writes > writes || heard.length > 1 ? 'refused, but not whole' : undefined;
    if (heard.length === 0 && !this.unanswered.includes(name)) return 'no answer';
    this.learn(heard);
    return this.damage();
  }

  /** Lists that a request brings hold the ids for the next ones. */
  private learn(heard: Heard): void {
    this.told.push(...heard.filter(([name]) => !this.told.some(([known]) => known === name)));
  }

  private damage(): string | undefined {
    const [spoiled] = this.store.spoiled;
    this.store.spoiled.clear();
    if (spoiled) return `${spoiled} holds what is not a number`;
    const owned = this.server.run(() => this.players.map(player => [amounts(player), bag(player)]));
    const odd = [...numbersIn(owned)].find(([, number]) => !Number.isSafeInteger(number) || number < 0);
    return odd && `an amount is ${odd[1]}`;
  }
}
