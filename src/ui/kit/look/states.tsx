import { piece } from '#art/pieces';
import { color, space } from '#art/theme';
import { Column, Fill, type Label, type NodeProps, type Ref, Shapes, Sprite } from '#engine';
import { Text } from './Text';

export interface StateProps extends NodeProps {
  text: string;
  /** The label, where code writes the text. */
  bindText?: Ref<Label>;
}

/** Stands where a list has nothing to show. */
export const EmptyState = ({ text, bindText, ...props }: StateProps) => (
  <Column gap={space.small} justify="center" {...props}>
    <Sprite path={piece.control.cloud} width={110} opacity={150} />
    <Text bind={bindText} text={text} tone="faint" align="center" />
  </Column>
);

/** Lies over what is not open yet and says when it will be. */
export const LockedState = ({ text, bindText, ...props }: StateProps) => (
  <Fill {...props}>
    <Shapes
      left={0}
      right={0}
      top={0}
      bottom={0}
      shapes={[{ kind: 'box', radius: 12, fill: color.paperDeep, fillOpacity: 0.78 }]}
    />
    <Column centerX={0} centerY={0} gap={space.tight}>
      <Sprite path={piece.mark.lock_gold} />
      <Text bind={bindText} text={text} size="small" tone="gold" bold={true} align="center" />
    </Column>
  </Fill>
);
