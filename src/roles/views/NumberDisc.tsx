import { color } from '#art/theme';
import { type Label, type NodeProps, type Ref, Shapes } from '#engine';
import { IconText } from '#ui/items/icon/parts';

/** A small number at the rim of a round icon. */
export const NumberDisc = ({ bindLabel, ...props }: NodeProps & { bindLabel: Ref<Label> }) => (
  <Shapes
    shapes={[{ kind: 'oval', fill: color.night, stroke: color.gold, strokeWidth: 2 }]}
    width={30}
    height={30}
    {...props}
  >
    <IconText bind={bindLabel} fontSize={19} color={color.goldLight} outlineWidth={0} />
  </Shapes>
);
