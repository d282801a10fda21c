import { Component, stopTweens, tween } from '#engine';

/** Between two digits of a strip. */
const DIGIT_HEIGHT = 30;
const DIGIT_WIDTH = 20;
/** Where the strip stands to show its digit 0. */
const ZERO = -269;
const BLANK = -1;

const standing = (digit: number) => DIGIT_HEIGHT * digit + ZERO;
const read = (digit: string | undefined) => (digit ? Number(digit) : BLANK);

/** A strip with the digits 0 to 9, twice one below the other. Its window shows one of them. */
export class PowerChangeItem extends Component {
  /** Rolls from one digit to another, unless it is one of the first `still` strips. Either digit may be missing. */
  updateView(before: string | undefined, after: string | undefined, index: number, count: number, still: number): void {
    const { node } = this;
    stopTweens(node);
    node.y = standing(read(before));
    if (index < still) return;
    const fromRight = count - 1 - index;
    const digit = read(after);
    const y = standing(digit === BLANK ? BLANK : digit + 10);
    tween(node)
      .delay(0.5 + 0.02 * fromRight)
      .to(0.8, { x: -DIGIT_WIDTH * fromRight, y }, 'cubicOut')
      .start();
  }
}
