import { onTestFinished, vi } from 'vitest';
import { LoadingView } from '#app/LoadingView';
import { AssetsManager } from '#core/assets/AssetsManager';
import { dal } from '#core/dal';
import { Event } from '#core/Event';
import { UIRoot } from '#core/UIRoot';
import { Component, engine, Node, Prefab } from '#engine';
import { EUILayers } from '#enums';
import { closeAll } from './closeAll';
import { lastingEvents } from './remains';
import { turn } from './turn';

const LONG_FRAME = 0.25;
const MAIN_SCREEN = [EUILayers.MAP, EUILayers.HUB, EUILayers.Marquee];

export const closeEverything = (): Promise<void> => closeAll(seconds => turn(seconds, LONG_FRAME));

function nodeOf(owner: unknown): Node | undefined {
  if (owner instanceof Component) return owner.node;
  return owner instanceof Node ? owner : undefined;
}

/**
 * Whether an owner may outlast its window: models and the loading view serve the whole run, and the main screen keeps
 * each panel that it has shown.
 */
function isKept(owner: unknown): boolean {
  const { instance: root } = UIRoot;
  if (Object.values(dal).includes(owner)) return true;
  const node = nodeOf(owner);
  if (!node?.isValid) return false;
  const layers = MAIN_SCREEN.map(layer => root.getLayerNode(layer));
  const keepers = [...layers, root.node.getComponentInChildren(LoadingView)?.node];
  return node === root.node || keepers.some(keeper => keeper && (node === keeper || node.isChildOf(keeper)));
}

const nameOf = (owner?: object) => nodeOf(owner)?.path ?? owner?.constructor.name ?? 'nobody';

/**
 * The prototype of an engine's part, to spy on. The test runner never forgets what it has spied on: with the part
 * itself, it would keep each test's whole game.
 */
const classOf = <Part extends object>(part: Part): Part => Object.getPrototypeOf(part);

const engineListeners = () => engine.listenerCount + engine.input.listenerCount + engine.stage.root.listenerCount;

/**
 * Notes the nodes, timers, tweens and listeners that are made from now on. The returned function names those that are
 * still there and do not belong to the main screen. Textures exist only in a browser: `npm run bench -- open` looks at
 * them.
 */
export function watchLeftovers(): () => string[] {
  // It starts a timer of its own at its first use, which must not count.
  void AssetsManager.instance;
  const made = vi.spyOn(Prefab.prototype, 'make').mock;
  const timers = vi.spyOn(classOf(engine.clock), 'every').mock;
  const tweens = vi.spyOn(classOf(engine.tweens), 'add').mock;
  const attached = [vi.spyOn(Event.prototype, 'attach').mock, vi.spyOn(Event.prototype, 'once').mock];
  const listenersAtFirst = engineListeners();
  // A spy remembers its calls, and with them the whole game.
  onTestFinished(() => void vi.clearAllMocks());

  const nodesLeft = () => made.results.map(({ value }) => value).filter(one => one.isValid && !isKept(one));
  // A single call ends by itself.
  const timersLeft = () =>
    timers.results
      .filter((_, index) => timers.calls[index][3] !== 1)
      .map(({ value }) => value)
      .filter(timer => timer.isRunning && !isKept(timer.owner));
  const tweensLeft = () => tweens.calls.flat().filter(tween => tween.isRunning && !isKept(tween.target));
  const listenersLeft = () =>
    lastingEvents().flatMap(({ name, event }) =>
      attached
        .flatMap(({ calls, contexts }) => calls.filter((_, index) => contexts[index] === event))
        .filter(([callback, target]) => event.hasEvent(callback, target) && !isKept(target))
        .map(([, target]) => `a listener of ${target?.constructor.name} on ${name}`),
    );

  return () => [
    ...nodesLeft().map(component => `the node ${nameOf(component)}`),
    ...timersLeft().map(({ owner }) => `a timer of ${nameOf(owner)}`),
    ...tweensLeft().map(({ target }) => `a tween of ${nameOf(target)}`),
    ...listenersLeft(),
    ...(engineListeners() > listenersAtFirst ? ['a listener on the engine'] : []),
    ...(engine.input.blocked || UIRoot.instance.isLoading ? ['a block of all touches'] : []),
  ];
}
