import { type Node, tween } from '#engine';
import { bob } from '../effect/bob';
import { swing } from '../effect/swing';

// The ways in which a celebrated thing comes in. Each gets a node at its final place, and lets it arrive there.

export type Arrival = (node: Node) => void;

/** Seconds until what `falls` has hit the ground. */
export const IMPACT = 0.3;
const ABOVE = 640;

/** Straight down, hard. */
export const falls: Arrival = node => {
  node.y = ABOVE;
  tween(node).to(IMPACT, { y: 0 }, 'quadIn').to(0.06, { scaleY: 0.84 }).to(0.3, { scaleY: 1 }, 'backOut').start();
};

/** Lightly, and it hops. */
export const drops: Arrival = node => {
  node.y = ABOVE;
  tween(node).to(0.9, { y: 0 }, 'bounceOut').start();
};

/** Up from the ground, and it goes on floating. */
export const floats: Arrival = node => {
  node.y = -90;
  tween(node)
    .to(0.8, { y: 10 }, 'backOut')
    .call(() => bob(node, 14, 1.6))
    .start();
};

/** Like a book: from its back to both sides. */
export const opens: Arrival = node => {
  node.scaleX = 0.04;
  node.y = -40;
  tween(node)
    .to(0.2, { y: 0 }, 'quadOut')
    .to(0.5, { scaleX: 1 }, 'backOut')
    .call(() => bob(node, 10, 1.8))
    .start();
};

/** Into its place, like the ring of a dial. */
export const turns: Arrival = node => {
  node.angle = 200;
  node.scale = 0.3;
  tween(node).to(0.9, { angle: 0, scale: 1 }, 'backOut').start();
};

/** A pole that is rammed into the ground, and trembles. Its foot is at the node. */
export const sticks: Arrival = node => {
  node.y = ABOVE;
  tween(node)
    .to(0.25, { y: 0 }, 'quadIn')
    .to(0.07, { angle: 7 })
    .to(0.12, { angle: -5 }, 'sineInOut')
    .to(0.14, { angle: 3 }, 'sineInOut')
    .to(0.16, { angle: 0 }, 'sineInOut')
    .start();
};

/** To its new size. */
export const swells: Arrival = node => {
  node.scale = 0.5;
  tween(node).to(1, { scale: 1 }, 'elasticOut').start();
};

/** Like a banner from its pole, which is at the node; and the wind goes on moving it. */
export const unrolls: Arrival = node => {
  node.scaleY = 0.04;
  tween(node)
    .delay(0.15)
    .to(0.7, { scaleY: 1 }, 'bounceOut')
    .call(() => swing(node, 1.5, 1.5))
    .start();
};
