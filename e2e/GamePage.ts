import { setTimeout as pause } from 'node:timers/promises';
import type { Keyboard, Mouse, Page } from 'playwright-core';
import type { Engine, Label, Node, Rect, ScrollView, Vec2 } from '#engine';

/** The running engine, which the page publishes as a global so that faults can be looked into. */
declare const engine: Engine;

const MOST_LOOKS = 150;
/** Milliseconds. They only end a journey that hangs. */
const PATIENCE_MS = 120_000;
const BETWEEN_TRIES = 50;

/** What playing needs of a browser's page. */
export interface Tab {
  readonly evaluate: Page['evaluate'];
  readonly mouse: Pick<Mouse, 'move' | 'down' | 'up'>;
  readonly keyboard: Pick<Keyboard, 'type'>;
  setDefaultTimeout(milliseconds: number): void;
}

interface Seen {
  /** The middle, as shares of the picture from its upper left corner. */
  readonly x: number;
  readonly y: number;
  readonly text: string;
}

/** Tries until nothing is thrown. Benchmarks play too, so it is not the test runner's own. */
async function keepTrying<T>(attempt: () => Promise<T>): Promise<T> {
  const end = Date.now() + PATIENCE_MS;
  while (true) {
    try {
      return await attempt();
    } catch (error) {
      if (Date.now() > end) throw error;
      await pause(BETWEEN_TRIES);
    }
  }
}

/** Runs in the page: the topmost visible node of a name, inside those named before it, or with just this text. */
function look(name: string): Seen | undefined {
  if (engine.input.blocked) return undefined;
  const named: Node[] = [];
  const ownTexts = (node: Node) =>
    node.components.map(component => (component as Label).text).filter(text => typeof text === 'string');
  const texts = (node: Node): string[] => [
    ...ownTexts(node),
    ...node.children.filter(child => child.active).flatMap(texts),
  ];
  const names = name.split(' ');
  const visit = (node: Node, met: number) => {
    // A window that waits for its pictures has no opacity yet: the player does not see it, either.
    if (!node.active || node.opacity === 0) return;
    const next = node.name === names[met] ? met + 1 : met;
    if ((next > met && next === names.length) || ownTexts(node).includes(name)) named.push(node);
    for (const child of node.children) visit(child, Math.min(next, names.length - 1));
  };
  visit(engine.stage.root, 0);
  const node = named.at(-1);
  if (!node) return undefined;
  // Which side buttons fit into their column depends on what else is on offer.
  for (let outer = node.parent; outer && name.startsWith('Side_'); outer = outer.parent) {
    const column = outer.components.find((one): one is ScrollView => 'scrollTo' in one);
    column?.scrollTo(0, column.offset.y + column.view.worldBox.y - node.worldBox.y, 0);
  }
  const { width, height } = engine.platform.screen.size;
  const box = node.worldBox;
  const [x, y] = [(box.x + box.width / 2) / width, 1 - (box.y + box.height / 2) / height];
  return { x, y, text: texts(node).join(' ') };
}

/**
 * Plays the game in a real browser. Things are called by the names of their nodes, or by their texts.
 */
export class GamePage<Browsed extends Tab = Page> {
  constructor(readonly page: Browsed) {
    page.setDefaultTimeout(PATIENCE_MS);
  }

  /** Logs a new account in, and enters the game. */
  async enterAs(account: string): Promise<void> {
    await this.tap('请输入账号');
    await this.page.keyboard.type(account);
    for (const button of ['LoginButton', 'BtnAgree', 'BtnStart']) await this.tap(button);
  }

  /** Waits until a node stands still. */
  find(name: string): Promise<Seen> {
    return keepTrying(async () => {
      const before = await this.page.evaluate(look, name);
      await this.passFrames();
      const seen = await this.page.evaluate(look, name);
      if (!seen || seen.x !== before?.x || seen.y !== before.y) throw new Error(`"${name}" is not there yet`);
      return seen;
    });
  }

  async sees(name: string): Promise<boolean> {
    return Boolean(await this.page.evaluate(look, name));
  }

  async tap(name: string): Promise<void> {
    await this.click(await this.find(name));
  }

  /** From the middle of one node to that of another. */
  async drag(name: string, target: string): Promise<void> {
    const { mouse } = this.page;
    const from = await this.onPage(await this.find(name));
    const to = await this.onPage(await this.find(target));
    await mouse.move(from.x, from.y);
    await mouse.down();
    await mouse.move(to.x, to.y, { steps: 4 });
    await mouse.up();
  }

  /**
   * Taps the first of `taps` that shows, again and again, until `goal` shows. While none does, the game's time runs
   * ahead. It counts looks and not seconds, so a slow machine only takes longer.
   */
  async tapUntil(goal: string, ...taps: readonly string[]): Promise<void> {
    for (let looks = 0; looks < MOST_LOOKS; looks++) {
      while (await this.page.evaluate('engine.pending.count')) await pause(BETWEEN_TRIES);
      const seen = await Promise.all(taps.map(name => this.page.evaluate(look, name)));
      // Only now: the goal may have come meanwhile, and what was seen may be a part of it.
      if (await this.sees(goal)) return;
      const target = seen.find(Boolean);
      if (target) await this.click(target);
      await this.skip(1);
    }
    throw new Error(`"${goal}" never came. The screen says: ${(await this.page.evaluate(look, 'UIRoot'))?.text}`);
  }

  /** Waits until a node says something. */
  async read(name: string, part: string): Promise<void> {
    await keepTrying(async () => {
      const text = (await this.page.evaluate(look, name))?.text ?? '';
      if (!text.includes(part)) throw new Error(`"${name}" says "${text}", not "${part}"`);
    });
  }

  /** Waits for the popup of a reward that says something, and taps it away. */
  async takeReward(part: string): Promise<void> {
    await this.find('GainRewardWindow');
    await this.skip(2);
    await this.read('GainRewardWindow', part);
    await this.tap('点击空白处关闭');
    // While it fades it keeps taps from what lies below, and slow frames stretch that moment.
    await this.skip(0.5);
  }

  /** Lets the game's own time run ahead of the clock on the wall. */
  skip(seconds: number): Promise<void> {
    return this.page.evaluate(left => {
      for (let time = 0; time < left; time += 0.25) engine.frame(0.25);
    }, seconds);
  }

  private async click(seen: Seen): Promise<void> {
    const { x, y } = await this.onPage(seen);
    await this.page.mouse.move(x, y);
    await this.page.mouse.down();
    await this.page.mouse.up();
  }

  private async onPage({ x, y }: Seen): Promise<Vec2> {
    const canvas = await this.page.evaluate<Rect>('document.querySelector("canvas").getBoundingClientRect()');
    return { x: canvas.x + x * canvas.width, y: canvas.y + y * canvas.height };
  }

  private passFrames(): Promise<unknown> {
    const frame = 'new Promise(done => requestAnimationFrame(() => requestAnimationFrame(done)))';
    return this.page.evaluate(frame);
  }
}
