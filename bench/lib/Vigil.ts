import { format } from 'node:util';
import { isDisconnected } from '#core/following';
import { Engine, runEngine } from '#engine';
import { MemoryPlatform } from '#engine/platform/memory/MemoryPlatform';
import { EWindowType } from '#enums';
import type { Entry } from '#gallery/catalogue';
import { galleryWorld } from '#gallery/galleryWorld';
import { takeSteps, viewingTime } from '#gallery/show';
import type { Player } from '#server/frame/Player';
import { closeAll } from '#testing/closeAll';
import { startPlaying } from '#testing/logIn';
import { slowTurn as turn } from '#testing/player/month/days';
import { setEdition } from '#testing/setEdition';
import { enterTunnel } from '#testing/tunnel';
import { WindowKit } from '#ui/kit/WindowKit';
import { happenings } from './happenings';
import { mayDiffer } from './mayDiffer';
import { shown } from './shown';
import { selectedTabs, selectTabs } from './tabs';

/** Seconds in which the server answers what a window has asked. */
const ANSWERS = 1;
/** Seconds after which a connection that was lost unnoticed is back, and the requests sent on it are answered. */
const TUNNEL = 30;
/** Says that there is nobody, or nothing. */
const NOTHING = /虚位以待|[还尚暂](没有|无)/;
const MOST_TOLD = 12;

/** The lines that `others` lacks. A line that occurs several times must occur there as often. */
function without(lines: readonly string[], others: readonly string[]): string[] {
  const left = [...others];
  return lines.filter(line => {
    const index = left.indexOf(line);
    if (index >= 0) left.splice(index, 1);
    return index < 0;
  });
}

const differences = (left: readonly string[], anew: readonly string[]): string[] => [
  ...without(left, anew).map(line => `- ${line}`),
  ...without(anew, left).map(line => `+ ${line}`),
];

const placeOf = (line: string) => line.slice(2).split(': ')[0];

/** Leaves an exhibit open while one thing after the other happens, and compares it with the same one opened anew. */
export class Vigil {
  readonly findings: string[] = [];
  /** Whether the exhibit opens only once, since its steps use up what they need, such as a prize that they claim. */
  opensOnce = false;
  private isWatched = false;
  /** What its steps change each time, such as the price that they pay. */
  private readonly changing = new Set<string>();
  private errors: string[] = [];

  constructor(private readonly entry: Entry) {}

  async keep(): Promise<this> {
    await this.play(player => this.watch(player));
    // Made-up data is lost with the connection.
    if (this.isWatched && !this.entry.makeUp) await this.play(() => this.passTunnel());
    return this;
  }

  private async play(act: (player: Player) => Promise<void>): Promise<void> {
    const { entry } = this;
    const game = new Engine(new MemoryPlatform());
    runEngine(game);
    const { error, log, warn } = console;
    const noteError = (...values: unknown[]) => void this.errors.push(format(...values));
    const ignore = () => {};
    Object.assign(console, { error: noteError, log: ignore, warn: ignore });
    this.errors = [];
    try {
      const { player } = await startPlaying(turn, { ...entry, world: galleryWorld });
      entry.makeUp?.();
      await act(player);
    } catch (fault) {
      this.errors.push(format(fault));
    } finally {
      Object.assign(console, { error, log, warn });
      game.end();
      setEdition();
    }
    this.findings.push(...this.errors.map(text => `logged: ${text}`));
  }

  private async watch(player: Player): Promise<void> {
    if (!(await this.open()) || !WindowKit.instance.hasOpenWindow) return;
    // A fight shows its own state, and no models that could change.
    if (WindowKit.instance.getWindow(EWindowType.BATTLE)) return;
    const first = shown();
    this.opensOnce = !(await this.open());
    if (this.opensOnce) return;
    const second = shown();
    for (const [window, lines] of first)
      for (const line of differences(lines, second.get(window) ?? [])) this.changing.add(`${window} ${placeOf(line)}`);
    this.isWatched = true;
    for (const [what, happen] of Object.entries(happenings))
      if (WindowKit.instance.hasOpenWindow) await this.stayOpen(what, () => happen(player, this.entry.file));
  }

  /** Opens the exhibit on a connection that was lost unnoticed. Steps that need an answer lead nowhere. */
  private async passTunnel(): Promise<void> {
    enterTunnel();
    const isOpen = await this.takeSteps();
    const early = isOpen ? shown() : new Map<string, readonly string[]>();
    await turn(TUNNEL);
    if (isDisconnected()) throw new Error('The line did not come back');
    const isWaiting = this.errors.some(text => text.startsWith(`${this.entry.name} cannot be opened`));
    if (isWaiting) this.errors = [];
    if (isWaiting || WindowKit.instance.getWindow(EWindowType.BATTLE)) return;
    const late = shown();
    const anew = (await this.open()) ? shown() : undefined;
    for (const [window, lines] of early) {
      this.compare(`it was opened on a dead line, ${window}`, late.get(window), anew?.get(window));
      this.tell(
        `before the answer, ${window}`,
        without(lines, late.get(window) ?? lines).flatMap(line => (NOTHING.test(line) ? `- ${line}` : [])),
      );
    }
  }

  private async stayOpen(what: string, happen: () => Promise<void>): Promise<void> {
    const opened = [...shown().keys()];
    await happen();
    const left = shown();
    const tabs = selectedTabs();
    const canOpen = await this.open();
    // Selected tabs are the player's choice, and no difference: turn to the same ones.
    await selectTabs(tabs, () => turn(ANSWERS));
    const anew = canOpen ? shown() : undefined;
    // Leave out windows that came by themselves meanwhile, and those that have closed.
    for (const window of canOpen ? opened : opened.slice(-1))
      this.compare(`${what}, ${window}`, left.get(window), anew?.get(window));
    if (!canOpen) await closeAll(turn);
  }

  private async open(): Promise<boolean> {
    await closeAll(turn);
    return this.takeSteps();
  }

  /** Takes the steps of the exhibit, and returns whether all of them worked. */
  private async takeSteps(): Promise<boolean> {
    const before = this.errors;
    this.errors = [];
    try {
      await takeSteps(this.entry, turn);
      await turn(viewingTime(this.entry) + ANSWERS);
      return this.errors.length === 0;
    } catch {
      return false;
    } finally {
      this.errors = before;
    }
  }

  private compare(event: string, left?: readonly string[], anew?: readonly string[]): void {
    if (!left) return;
    this.tell(event, anew ? differences(left, anew) : ['- it is still there, and does not open any more']);
  }

  private tell(event: string, lines: readonly string[]): void {
    const isChanging = (line: string) => this.changing.has(`${event.split(', ')[1]} ${placeOf(line)}`);
    const told = lines.filter(line => !isChanging(line) && !mayDiffer(`${this.entry.name}, ${event}`, line));
    if (told.length > 0) this.findings.push([`${event}:`, ...told.slice(0, MOST_TOLD)].join('\n    '));
  }
}
