import { piece } from '#art/pieces';
import { color, space } from '#art/theme';
import { UIRoot } from '#core/UIRoot';
import {
  Column,
  Component,
  drawAhead,
  engine,
  type Label,
  type Node,
  type NodeProps,
  type Props,
  picturesOf,
  type Ref,
  Shapes,
  Sprite,
  whole,
} from '#engine';
import { ScaleViewTween } from '../adapt/ScaleViewTween';
import { SignButton } from './SignButton';
import { Title } from './Text';
import { TouchWall } from './TouchWall';

/** Darkens what lies below a card that floats, and lets touches through. */
export const Dimming = (props: Props<Shapes>) => (
  <Shapes shapes={[{ kind: 'box', fill: color.nightDeep, fillOpacity: 0.72 }]} {...whole} {...props} />
);

/** Darkens what lies below a popup and keeps touches from it. */
export const Shade = ({ add, ...props }: Props<Shapes>) => (
  <Dimming name="Shade" add={[<TouchWall />, add]} {...props} />
);

/** Seconds for which a sheet waits for its pictures. The dark screen shows already that the tap has counted. */
const PATIENCE_SECONDS = 1.5;

/** Swells a little when it first shows, with all that stands on it. */
class Unrolled extends Component {
  static override readonly needs = [ScaleViewTween];

  protected override start(): void {
    // Tweens stand still while a fight is paused, and would never bring it to its size.
    if (engine.paused) this.node.scale = 1;
    else this.unroll();
  }

  private async unroll(): Promise<void> {
    const { node } = this;
    const pictures = () => (this.isValid ? picturesOf(node) : []);
    const areThere = () => pictures().every(picture => engine.assets.makeReady(picture));
    if (!areThere()) {
      node.opacity = 0;
      engine.standstill.showWithout(node);
      // Nobody is to press a button that does not show yet.
      UIRoot.instance.onLoadingStart();
      await drawAhead(pictures, PATIENCE_SECONDS);
      UIRoot.instance.onLoadingFinish();
      if (!this.isValid) return;
    }
    // Its texts may still be on their way.
    if (areThere()) engine.standstill.showPartWhole(node);
    this.getComponent(ScaleViewTween)!.updateScaleView();
  }
}

export interface SheetProps extends NodeProps {
  title?: string;
  /** The label, where code writes the title. */
  bindTitle?: Ref<Label>;
  bindClose?: Ref<Node>;
  /** Between the children, which stand in a column. */
  gap?: number;
}

/** A title on its dark board. */
export const TitleBoard = ({ title, bindTitle, ...props }: NodeProps & Pick<SheetProps, 'title' | 'bindTitle'>) => (
  <Sprite path={piece.title.board} {...props}>
    <Title
      bind={bindTitle}
      text={title}
      size="heading"
      tone="light"
      wrap={false}
      overflow="shrink"
      align="center"
      left={44}
      right={44}
      top={8}
      bottom={10}
    />
  </Sprite>
);

/** The scroll that popups are written on, in the middle of the screen. Without a height it is as high as its content. */
export const Sheet = ({
  title,
  bindTitle,
  bindClose,
  width = 580,
  gap = space.medium,
  children,
  add,
  ...props
}: SheetProps) => (
  <Column
    name="Sheet"
    centerX={0}
    centerY={0}
    width={width}
    scale={0.85}
    gap={gap}
    padding={[84, 50, 70, 50]}
    add={[<Sprite path={piece.panel.popup} />, <TouchWall />, <Unrolled />, add]}
    {...props}
  >
    {children}
    {(title !== undefined || bindTitle) && (
      <TitleBoard title={title} bindTitle={bindTitle} centerX={0} top={-14} width={300} />
    )}
    <SignButton sign="close" name="BtnClose" bindNode={bindClose} right={-8} top={-8} />
  </Column>
);
