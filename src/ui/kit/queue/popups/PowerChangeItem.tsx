import { color } from '#art/theme';
import { Component, Label, prefab, stopTweens, tween } from '#engine';

const DIGIT = { width: 20, height: 30 };
const DIGITS = '0123456789';
/** The strip's height at which the digit 0 of its first run shows. */
const ZERO = -269;
const MISSING = -1;

const read = (digit: string | undefined): number => (digit === undefined ? MISSING : Number(digit));
const heightOf = (digit: number): number => DIGIT.height * digit + ZERO;

/** A strip with the digits 0 to 9 twice, of which one shows at a time. */
export class PowerChangeItem extends Component {
  /** Rolls from one digit to another; the strips on the right go first. A missing digit shows as nothing. */
  updateView(from: string | undefined, to: string | undefined, index: number, count: number, stillCount: number): void {
    const { node } = this;
    stopTweens(node);
    node.y = heightOf(read(from));
    if (index < stillCount) return;
    const place = count - 1 - index;
    // It always rolls on into the second run; only a digit that the number has lost has no place there.
    const y = heightOf(to === undefined ? MISSING : read(to) + DIGITS.length);
    tween(node)
      .delay(0.5 + 0.02 * place)
      .to(0.8, { x: -DIGIT.width * place, y }, 'quadInOut')
      .start();
  }
}

export const powerChangeItem = prefab(PowerChangeItem, () => (
  <Label
    text={[...DIGITS, ...DIGITS].join('\n')}
    face="title"
    bold={true}
    fontSize={32}
    lineHeight={DIGIT.height}
    color={color.goldLight}
    align="center"
    width={DIGIT.width}
    anchorX={1}
  />
));
