import { dal } from '#core/dal';
import { Event } from '#core/Event';
import { UIRoot } from '#core/UIRoot';
import { engine, type Node } from '#engine';
import { WindowKit } from '#ui/kit/WindowKit';

/** Others go on talking, and each kind of line has nodes of its own. */
const CHAT_LINE = /ChannelPanel\/Lines\/.*\/content\//;

const pathsBelow = (node: Node, path = node.name): string[] =>
  node.children.flatMap(child => [`${path}/${child.name}`, ...pathsBelow(child, `${path}/${child.name}`)]);

/** All that must not grow while the game is played; by name where it has one, so that a failure says what is left. */
export function remains() {
  const { clock, tweens, stage, input } = engine;
  const owners = [dal, UIRoot.instance, WindowKit.instance, ...Object.values(dal)].filter(one => one instanceof Object);
  const listeners = owners.flatMap(owner =>
    Object.entries(owner).flatMap(([name, event]) =>
      event instanceof Event ? `${owner.constructor.name}.${name}: ${event.listenerCount}` : [],
    ),
  );
  return {
    isBlocked: input.blocked,
    isLoading: UIRoot.instance.isLoading,
    isQueueEmpty: dal.mq.empty() && dal.typeMQ.allEmpty(),
    timers: clock.pending,
    tweens: tweens.count,
    updates: stage.updatingCount,
    nodes: pathsBelow(stage.root)
      .filter(path => !CHAT_LINE.test(path))
      .sort(),
    listeners: [`engine: ${engine.listenerCount}`, `input: ${input.listenerCount}`, ...listeners],
  };
}
