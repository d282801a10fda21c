import { piece } from '#art/pieces';
import { color, radius, space } from '#art/theme';
import { type Label, type NodeProps, type Ref, Row, Shapes, Sprite } from '#engine';
import { CostRow } from './grounds';
import { Text, Title } from './Text';

export const Divider = (props: NodeProps) => <Sprite path={piece.control.divider} height={8} {...props} />;

/** Begins a part of a window. */
export const Heading = ({ text, bindText, ...props }: NodeProps & { text: string; bindText?: Ref<Label> }) => (
  <Row gap={space.small} {...props}>
    <Divider grow={1} />
    <Title bind={bindText} text={text} size="heading" tone="gold" />
    <Divider grow={1} />
  </Row>
);

type TagProps = NodeProps & { text?: string; bindText?: Ref<Label> };

/** A few characters on red. */
export const Tag = ({ text, bindText, add, ...props }: TagProps) => (
  <Row
    padding={[2, 9, 3, 9]}
    add={[
      <Shapes
        shapes={[{ kind: 'box', radius: radius.medium, fill: color.cinnabar, stroke: color.paper, strokeWidth: 2 }]}
      />,
      add,
    ]}
    {...props}
  >
    <Text bind={bindText} text={text} size="tiny" tone="white" bold={true} />
  </Row>
);

/** Crosses out what stands beside it: a price that no longer holds. */
export const Strike = () => (
  <Shapes height={2} left={0} right={0} centerY={0} shapes={[{ kind: 'box', fill: color.cinnabar }]} />
);

/** A line of text on a dark strip, over a scene. */
export const DarkStrip = ({ text = '', bindText, ...props }: TagProps) => (
  <CostRow height={34} padding={[0, 18, 2, 18]} {...props}>
    <Text bind={bindText} text={text} size="small" tone="light" wrap={false} />
  </CostRow>
);

/** Hangs at the upper right corner of its parent: a tag, or without a text a red dot. */
export const Badge = ({ text, ...props }: TagProps) =>
  text === undefined ? (
    <Sprite path={piece.mark.red_dot} right={-6} top={-6} {...props} />
  ) : (
    <Tag text={text} right={-8} top={-8} {...props} />
  );
