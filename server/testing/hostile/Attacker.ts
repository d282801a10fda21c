import { isDeepStrictEqual } from 'node:util';
import { ErrorCode } from '#enums';
import type { Content } from '../../frame/Content';
import { DAY } from '../../frame/days';
import type { Feature } from '../../frame/Feature';
import { GameServer } from '../../frame/GameServer';
import type { Player } from '../../frame/Player';
import { Dice } from '../../people/Dice';
import { advance } from '../../progress/advance';
import { veteran } from '../../progress/Progress';
import { stillClock } from '../startServer';
import { Visitor } from '../Visitor';
import type { Hints } from './Hints';
import { type Request, requestsOf } from './requests';
import { UndoableStorage } from './UndoableStorage';
import { hostileRecords, numbersIn, withoutDoubles } from './values';
import { WatchedStore } from './WatchedStore';
import { gainedForFree, type Wealth, wealthOf } from './wealth';

type Heard = Awaited<ReturnType<Visitor['hear']>>;

interface Reply {
  readonly isAccepted: boolean;
  readonly hasWritten: boolean;
  readonly fault?: string;
  /** The attacker's, afterwards. */
  readonly wealth: Wealth;
}

/** How many of the numbers that the server has told are tried for a field. */
const MOST_KNOWN = 4;
/** Some things open only when the realm is older. */
const REALM_AGE = 30 * DAY;
const LONGEST_TOLD = 120;
/** How often a request of `Hints.paysAgain` may pay. */
const MOST_GIFTS = 40;

/** A veteran with a changed client, on a server of their own with one more player. Each try is taken back. */
export class Attacker {
  private readonly storage = new UndoableStorage();
  private readonly store = new WatchedStore(this.storage);
  private readonly server: GameServer;
  private readonly visitor: Visitor;
  private readonly players: Player[] = [];
  private toldAtLogin: Heard = [];
  private told: Heard = [];
  private hints: Hints = {};

  constructor(content: Content, features: Readonly<Record<string, Feature>>) {
    this.server = new GameServer({ clock: stillClock, store: this.store, content }, features);
    this.resetLuck();
    this.server.onNewPlayer = player => {
      advance(player, veteran);
      this.players.push(player);
    };
    this.visitor = new Visitor(this.server);
  }

  /** The one thing that cannot be taken back: once a hint has done it, other features need a new attacker. */
  get hasMovedClock(): boolean {
    return this.server.calendar.clockTime > stillClock.now() + REALM_AGE;
  }

  /** Tries all requests of a feature, and tells the first fault of each. */
  async attack(feature: Feature, hints: Hints = {}): Promise<string[]> {
    if (this.players.length === 0) await this.logIn();
    this.resetLuck();
    this.told = [...this.toldAtLogin];
    this.hints = hints;
    const faults: string[] = [];
    for (const request of requestsOf(feature, this.players[0])) {
      const fault = await this.storage.tryOut(() => this.firstFault(request));
      if (fault) faults.push(`${request.name} ${fault}`);
    }
    return faults;
  }

  /** A feature meets the same luck whichever were attacked before it. */
  private resetLuck(): void {
    const dice = new Dice('attacker');
    this.server.random = () => dice.between(0, 1);
  }

  private async logIn(): Promise<void> {
    this.server.calendar.moveAhead(REALM_AGE);
    this.toldAtLogin = await this.visitor.enter();
    await new Visitor(this.server, '路人').enter();
  }

  private async firstFault(request: Request): Promise<string | undefined> {
    const { fair = {} } = this.hints;
    const given = this.server.run(() => fair[request.name]?.(this.players[0]));
    this.learn(await this.visitor.hear());
    let wasAccepted = false;
    for (const record of hostileRecords(request.record, field => this.known(request, field), given)) {
      const { isAccepted, fault } = await this.tryRecord(request, record);
      if (fault) return `${JSON.stringify(record).slice(0, LONGEST_TOLD)}: ${fault}`;
      wasAccepted ||= isAccepted;
    }
    return wasAccepted ? undefined : 'was always refused: write a fair one in server/testing/hostile/hints/';
  }

  private async tryRecord(request: Request, record: object): Promise<Reply> {
    const reply = await this.storage.tryOut(() => this.sendAgain(request, record));
    const plain = reply.isAccepted && !reply.fault && withoutDoubles(record);
    if (!plain) return reply;
    const plainReply = await this.storage.tryOut(() => this.send(request, plain));
    const extra = plainReply.isAccepted && gainedForFree(plainReply.wealth, reply.wealth);
    return extra ? { ...reply, fault: `the doubles pay ${extra}` } : reply;
  }

  /**
   * Sends a request again until it gives nothing more for free. Returns the first reply, with the fault of any of them.
   */
  private async sendAgain(request: Request, record: object): Promise<Reply> {
    const mostPaying = this.hints.paysAgain?.includes(request.name) ? MOST_GIFTS : 1;
    const owned = this.server.run(() => wealthOf(this.players[0]));
    const first = await this.send(request, record);
    if (request.isRepeatable && !isDeepStrictEqual(owned, first.wealth))
      return { ...first, fault: 'it is repeatable, and pays' };
    let last = first;
    for (let times = 2; last.isAccepted && !last.fault; times++) {
      const { wealth } = last;
      last = await this.send(request, record);
      // Only repetitions count: the first request may make the server create a state that nobody has read before.
      if (request.isRepeatable && last.hasWritten)
        return { ...first, fault: 'it is repeatable, and changes something each time' };
      const gift = gainedForFree(wealth, last.wealth);
      if (!gift) break;
      if (times > mostPaying) return { ...first, fault: `it pays ${gift} ${times} times` };
    }
    return { ...first, fault: last.fault };
  }

  private async send({ service, name }: Request, record: object): Promise<Reply> {
    const { writes } = this.storage;
    this.visitor.service(service)[name](record as never);
    const heard = await this.visitor.hear();
    const hasWritten = this.storage.writes > writes;
    const [wealth, others] = this.server.run(() => this.players.map(wealthOf));
    const refusal = heard.find(([name]) => name === 'ErrorCodeMsg')?.[1];
    const reply = (fault?: string): Reply => ({ isAccepted: !refusal, hasWritten, fault, wealth });
    if (refusal?.code === ErrorCode.UNKNOW_EXCEPTION) return reply('it throws');
    if (refusal) return reply(hasWritten || heard.length > 1 ? 'refused, but not whole' : undefined);
    if (heard.length === 0 && !this.hints.unanswered?.includes(name)) return reply('no answer');
    this.learn(heard);
    return reply(this.damage([wealth, others]));
  }

  /**
   * Numbers to try for a field. Those that the request's own service has sent go first; the other player's id is always
   * tried.
   */
  private known({ service }: Request, field: string): number[] {
    const own = this.told.filter(([name]) => name in service.rows.on);
    const told = [...numbersIn([...own, ...this.told])].filter(([name, number]) => name === field && number > 0);
    const numbers = [...new Set(told.map(([, number]) => number))].slice(0, MOST_KNOWN);
    const isAmount = /^(num|number|count|times)$/.test(field);
    return [...(isAmount || numbers.length === 0 ? [1] : []), ...numbers, this.players[1].id];
  }

  /** Remembers the first message of each kind: the lists in it hold ids for the next requests. */
  private learn(heard: Heard): void {
    this.told.push(...heard.filter(([name]) => !this.told.some(([known]) => known === name)));
  }

  private damage(owned: readonly Wealth[]): string | undefined {
    const [spoiled] = this.store.spoiled;
    this.store.spoiled.clear();
    if (spoiled) return `${spoiled} holds what is not a number`;
    const odd = [...numbersIn(owned)].find(([, number]) => !Number.isSafeInteger(number) || number < 0);
    return odd && `an amount is ${odd[1]}`;
  }
}
