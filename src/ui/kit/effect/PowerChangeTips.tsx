import { piece } from '#art/pieces';
import { color, space, textSize } from '#art/theme';
import { UIRoot } from '#core/UIRoot';
import {
  Align,
  Box,
  Column,
  Component,
  Fill,
  Label,
  Layout,
  Mask,
  type Node,
  prefab,
  Row,
  Sprite,
  stopTweens,
  tween,
} from '#engine';
import { EWindowStyle } from '#enums';
import { SafeArea } from '../adapt/SafeArea';
import { Title } from '../look/Text';
import { WindowKit } from '../WindowKit';
import { PowerChangeItem } from './PowerChangeItem';

interface PowerMessage {
  readonly oldPower: number;
  readonly newPower: number;
  /** Shows no more than the gain. */
  readonly onlyShowAdd?: boolean;
  finish(): unknown;
}

const DIGITS = [...'01234567890123456789'];
const SECONDS = 2.2;
/** Padding of a gain that is shown alone. It keeps the scroll wide: what lies below would show beside it. */
const GAIN_PADDING = [0, 138, 0, 138] as const;
/** Space beside the digits, in the little window that they roll behind. */
const RIM = 10;
/**
 * Distance from the top of the screen: below the top bar and the running news, but above prices and buttons, since the
 * player taps on meanwhile.
 */
const TOP = 188;
/** Over a popup it keeps to the edge of the screen: titles and what is celebrated stand below that. */
const TOP_OVER_POPUP = 0;

const strip = prefab(PowerChangeItem, () => (
  <Column width={20} height={600}>
    {DIGITS.map(digit => (
      <Label text={digit} width={20} height={30} fontSize={28} bold={true} color={color.ink} align="center" />
    ))}
  </Column>
));

/** How many first digits both numbers share. */
function sharedDigits(before: string, after: string): number {
  if (before.length !== after.length) return 0;
  const index = [...before].findIndex((digit, i) => digit !== after[i]);
  return index < 0 ? before.length : index;
}

/** Tells the player that the team's power has changed: its digits roll, and what was gained or lost stands beside them. */
export class PowerChangeTips extends Component {
  band!: Node;
  power!: Node;
  digits!: Node;
  change!: Label;
  arrow!: Sprite;
  private _message: PowerMessage | undefined;

  static show(message: PowerMessage): void {
    const tips = powerChangeTips.make();
    tips.init(message);
    UIRoot.instance.tipsUILayer.addChild(tips.node);
  }

  init(message: PowerMessage): void {
    this._message = message;
    const { oldPower, newPower, onlyShowAdd = false } = message;
    const change = newPower - oldPower;
    this.arrow.path = change < 0 ? piece.mark.down : piece.mark.up;
    // Behind an arrow, a gain alone reads as if the power were missing.
    this.arrow.node.active = !onlyShowAdd;
    this.change.text = onlyShowAdd ? `+${change}` : String(Math.abs(change));
    this.change.color = change < 0 ? color.cinnabar : color.jadeDeep;
    this.power.active = !onlyShowAdd;
    if (onlyShowAdd) this.band.getComponent(Layout)!.padding = GAIN_PADDING;
    else this.roll(String(oldPower), String(newPower));
  }

  protected override start(): void {
    const { evtWindowChange, windows: below } = WindowKit.instance;
    const band = this.band.getComponent(Align)!;
    const { windowStyle, powerTipsY: centerY } = below.at(-1) ?? {};
    if (windowStyle === EWindowStyle.POP) band.top = TOP_OVER_POPUP;
    else if (centerY !== undefined) Object.assign(band, { top: undefined, centerY });
    this.after(SECONDS, this.leave);
    // A player who opens another window has gone on, and wants to see all of it.
    evtWindowChange.attach(() => {
      const top = WindowKit.instance.windows.at(-1);
      if (top && !below.includes(top)) this.leave();
    }, this);
  }

  protected override onDestroy(): void {
    WindowKit.instance.evtWindowChange.detachForObject(this);
    this._message?.finish();
  }

  private leave(): void {
    const { node } = this;
    stopTweens(node);
    tween(node)
      .to(0.3, { opacity: 0 })
      .call(() => node.destroy())
      .start();
  }

  private roll(before: string, after: string): void {
    const count = Math.max(before.length, after.length);
    const still = sharedDigits(before, after);
    const digitOf = (number: string, index: number) => number[index - count + number.length];
    this.power.width = 20 * count + 2 * RIM;
    for (let index = 0; index < count; index++) {
      const item = strip.make();
      item.node.x = -20 * (count - 1 - index);
      this.digits.addChild(item.node);
      item.updateView(digitOf(before, index), digitOf(after, index), index, count, still);
    }
  }
}

export const powerChangeTips = prefab(PowerChangeTips, f => (
  <Fill add={<SafeArea />}>
    <Row
      bindNode={f.band}
      centerX={0}
      top={TOP}
      gap={space.medium}
      padding={[0, 54, 0, 54]}
      height={84}
      add={<Sprite path={piece.title.handscroll} />}
    >
      <Title text="#common.power" size="heading" />
      <Box bindNode={f.power} height={40} add={<Sprite path={piece.panel.inset} />}>
        {/* As high as one digit: else the tops of the next ones show. */}
        <Box left={0} right={0} centerY={0} height={30} add={<Mask />}>
          {/* The strips show their digits 16 above their own place. */}
          <Box bindNode={f.digits} width={0} height={0} right={10 + RIM} centerY={-16} />
        </Box>
      </Box>
      <Row gap={space.tight}>
        <Sprite bind={f.arrow} />
        <Label bind={f.change} fontSize={textSize.heading} bold={true} />
      </Row>
    </Row>
  </Fill>
));
