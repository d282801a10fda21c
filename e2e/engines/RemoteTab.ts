import { setTimeout as pause } from 'node:timers/promises';
import type { Page } from 'playwright-core';
import type { Tab } from '../GamePage';

/** The commands that each browser takes in a form of its own. */
export interface Remote {
  open(address: string): Promise<unknown>;
  /** Runs an expression in the page, and returns the text that its promise brings. */
  run(expression: string): Promise<string>;
  /** Performs the actions of a pointer or a keyboard. All browsers take the same list. */
  act(source: object): Promise<unknown>;
}

/** A page in an installed browser that Playwright cannot drive. */
export class RemoteTab implements Tab {
  private patience = 30_000;

  constructor(private readonly remote: Remote) {}

  setDefaultTimeout(milliseconds: number): void {
    this.patience = milliseconds;
  }

  async goto(address: string): Promise<void> {
    await this.inTime(this.remote.open(address));
  }

  readonly evaluate = (async (code: unknown, given?: unknown) => {
    const expression = typeof code === 'string' ? code : `(${code})(${JSON.stringify(given)})`;
    const answer = `(async () => ({ value: await ${expression} }))().catch(error => ({ fault: String(error) }))`;
    const { value, fault } = JSON.parse(await this.inTime(this.remote.run(`${answer}.then(JSON.stringify)`)));
    if (fault) throw new Error(fault);
    return value;
  }) as Page['evaluate'];

  readonly mouse = {
    move: (x: number, y: number) => this.point({ type: 'pointerMove', x: Math.round(x), y: Math.round(y) }),
    down: () => this.point({ type: 'pointerDown', button: 0 }),
    up: () => this.point({ type: 'pointerUp', button: 0 }),
  };

  readonly keyboard = {
    type: async (text: string) => {
      const actions = [...text].flatMap(value => ['keyDown', 'keyUp'].map(type => ({ type, value })));
      await this.inTime(this.remote.act({ type: 'key', id: 'keys', actions }));
    },
  };

  private async point(action: object): Promise<void> {
    await this.inTime(this.remote.act({ type: 'pointer', id: 'mouse', actions: [action] }));
  }

  private inTime<T>(work: Promise<T>): Promise<T> {
    const end = pause(this.patience, undefined, { ref: false });
    const giveUp = () => Promise.reject(new Error(`The browser has not answered for ${this.patience} ms`));
    return Promise.race([work, end.then(giveUp)]);
  }
}
