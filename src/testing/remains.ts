import { dal } from '#core/dal';
import { Event } from '#core/Event';
import { UIRoot } from '#core/UIRoot';
import { engine, type Node } from '#engine';
import { ChatItem } from '#features/social/chat/bubbles/ChatItem';
import { Lines } from '#features/social/chat/window/Lines';
import { WindowKit } from '#ui/kit/WindowKit';

/** The smallest height of a line in the chat. */
const LOWEST_LINE = 48;
/** The nodes in the bubble of one line: its text, and one card. */
const PARTS_OF_BUBBLE = 2;

/**
 * The nodes of the chat that count as left over. Others go on talking, and each kind of line has nodes of its own: so
 * only those count that are more rows than can be in view, or more in a bubble than one line needs.
 */
function surplusOf({ listView: { scrollView } }: Lines): Node[] {
  const rows = scrollView.content.children;
  const mostInView = Math.ceil(scrollView.view.height / LOWEST_LINE) + 1;
  const cards = rows.flatMap(row => row.getComponent(ChatItem)?.bubble.node.children.slice(PARTS_OF_BUBBLE) ?? []);
  return [...rows.slice(mostInView), ...cards];
}

/** The node of a figure. Its limbs do not count, since the next player in a list has a figure with other limbs. */
const LIMBS_OF = 'puppet';

function childrenThatCount(node: Node): readonly Node[] {
  if (node.name === LIMBS_OF) return [];
  const lines = node.getComponent(Lines);
  return lines ? surplusOf(lines) : node.children;
}

function pathsBelow(node: Node, path = node.name): string[] {
  const children = childrenThatCount(node);
  return children.flatMap(child => [`${path}/${child.name}`, ...pathsBelow(child, `${path}/${child.name}`)]);
}

/** The events of the models, the root and the window kit, which outlast every screen. */
export function lastingEvents(): { name: string; event: Event }[] {
  const owners = [dal, UIRoot.instance, WindowKit.instance, ...Object.values(dal)].filter(one => one instanceof Object);
  return owners.flatMap(owner =>
    Object.entries(owner).flatMap(([field, event]) =>
      event instanceof Event ? { name: `${owner.constructor.name}.${field}`, event } : [],
    ),
  );
}

/** All that must not grow while the game is played; by name where it has one, so that a failure says what is left. */
export function remains() {
  const { clock, tweens, stage, input } = engine;
  const listeners = lastingEvents().map(({ name, event }) => `${name}: ${event.listenerCount}`);
  return {
    isBlocked: input.blocked,
    isLoading: UIRoot.instance.isLoading,
    isQueueEmpty: dal.mq.empty() && dal.typeMQ.allEmpty(),
    timers: clock.pending,
    tweens: tweens.count,
    updates: stage.updatingCount,
    nodes: pathsBelow(stage.root).sort(),
    listeners: [`engine: ${engine.listenerCount}`, `input: ${input.listenerCount}`, ...listeners],
  };
}
