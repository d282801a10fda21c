import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import type { MapView } from '../view/MapView';
import { ActionEventInfo } from './ActionEventInfo';

/** What the scene of a map does for its story. */
export interface ActionBinder {
  readonly view: MapView;
  /** Takes away the window of a talk, if there is one. */
  hideChat?(): void;
}

/** One run of an action. */
export interface ActionRun<Binder extends ActionBinder = ActionBinder> {
  readonly data: ActionEventInfo;
  readonly binder: Binder;
  /** The rows of the whole talk. */
  readonly recordChat: readonly tpl.DialogTpl[];
  /** Goes on with the next action, at once or after some seconds. It does nothing once the queue has been cleared. */
  complete(seconds?: number): void;
  /** Leaves the queue waiting for the next `executeQueue`. */
  wait(): void;
}

/** An action ends by `complete` or `wait`. One that throws is logged, and the story goes on. */
export type Action<Binder extends ActionBinder = ActionBinder> = (run: ActionRun<Binder>) => void;

/** The actions of a kind of map, by their `funcName`. */
export type ActionEventConfig<Binder extends ActionBinder> = Readonly<Record<string, Action<Binder>>>;

/** Stays at the head, so that the battle can be opened again without its story. */
const FIGHT = 'fight';
const CHAT = 'chatWindow';

/** Plays the actions of a map's events, one after the other. */
export class ActionEventQueue<Binder extends ActionBinder = ActionBinder> {
  /** The rows of the talk that was queued since the last `clear`, each once. */
  readonly recordChat: tpl.DialogTpl[] = [];
  private list: ActionEventInfo[] = [];
  private running: ActionEventInfo | undefined;

  constructor(
    private readonly eventBinder: Binder,
    private readonly config: ActionEventConfig<Binder>,
  ) {}

  /** Whether an action is under way: somebody walks, appears or speaks. */
  get isPlaying(): boolean {
    return this.running !== undefined;
  }

  first(): ActionEventInfo | undefined {
    return this.list[0];
  }

  /** What is still to be said. */
  get lines(): readonly ActionEventInfo[] {
    return this.list.filter(({ actionName }) => actionName === CHAT);
  }

  /** A text that names no action of this map is passed over. */
  push(text: string): void {
    const data = new ActionEventInfo(text);
    if (!Object.hasOwn(this.config, data.actionName)) return;
    this.list.push(data);
    if (data.actionName === CHAT) this.record(Number(data.args[1]));
  }

  pushEvent(event: tpl.MapEventTpl): void {
    for (let index = 0; index < event.funcDescLength(); index++) this.push(event.funcDesc(index) ?? '');
  }

  initStageQueue(event?: tpl.MapEventTpl): void {
    this.clear();
    if (event) this.pushEvent(event);
  }

  /** Runs the next action, unless one is under way. */
  executeQueue(): void {
    if (this.running) return;
    const data = this.first();
    if (!data) {
      this.clear();
      return;
    }
    if (data.actionName !== FIGHT) this.list.shift();
    if (data.actionName !== CHAT) this.eventBinder.hideChat?.();
    this.run(data);
  }

  /** Ends the story where it is: its talk and its figures go, and the player stops. */
  clear(): void {
    const { view } = this.eventBinder;
    if (this.running) view.player.stop();
    this.running = undefined;
    this.list = [];
    this.recordChat.length = 0;
    this.eventBinder.hideChat?.();
    view.npcs?.clear();
  }

  private run(data: ActionEventInfo): void {
    const binder = this.eventBinder;
    const wait = () => {
      if (this.running === data) this.running = undefined;
    };
    const goOn = () => {
      if (this.running !== data) return;
      wait();
      this.executeQueue();
    };
    const complete = (seconds = 0) => (seconds > 0 ? binder.view.after(seconds, goOn) : goOn());
    this.running = data;
    try {
      this.config[data.actionName]({ data, binder, recordChat: this.recordChat, complete, wait });
    } catch (error) {
      console.error(`The map action "${data.event}" failed:`, error);
      // A fight would only fail again.
      if (data.actionName === FIGHT) wait();
      else goOn();
    }
  }

  private record(id: number): void {
    if (!Number.isInteger(id) || this.recordChat.some(row => row.id() === id)) return;
    const row = dal.tploader.dialogTpl.getDialogDataTpl(id);
    if (row.id() !== 0) this.recordChat.push(row);
  }
}
