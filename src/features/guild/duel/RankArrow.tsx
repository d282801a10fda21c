import { Box, Component, Label, Nested, type NodeProps, prefab, type Ref, Row } from '#engine';
import { SpineKit } from '#ui/kit/effect';

const RISE = { animation: 'up', sign: '+', color: 0x61ffa9, outlineColor: 0x115828 };
const FALL = { animation: 'down', sign: '-', color: 0xff5757, outlineColor: 0x791415 };

/** By how many places somebody has risen or fallen. It hides while there is no change. */
export class RankArrowView extends Component {
  arrowSk!: SpineKit;
  changeLabel!: Label;

  /** Above 0 for a rise: the place before less the place now. */
  show(places: number): void {
    this.node.active = places !== 0;
    if (places === 0) return;
    const { animation, sign, color, outlineColor } = places > 0 ? RISE : FALL;
    this.arrowSk.animation = animation;
    Object.assign(this.changeLabel, { text: `${sign}${Math.abs(places)}`, color, outlineColor });
  }
}

/** `size` is the arrow's scale. */
export const RankArrow = ({ size = 0.9, ...props }: NodeProps & { size?: number; bind?: Ref<RankArrowView> }) => {
  const layout = prefab(RankArrowView, f => (
    <Row>
      <Box width={40 * size} height={48 * size}>
        <SpineKit bind={f.arrowSk} path="spine/ui/faqi/jiantou" isLoop={true} scale={size} floating={true} />
      </Box>
      <Label bind={f.changeLabel} fontSize={18} bold={true} outlineWidth={3} wrap={false} />
    </Row>
  ));
  return <Nested of={layout} name="RankArrow" active={false} {...props} />;
};
