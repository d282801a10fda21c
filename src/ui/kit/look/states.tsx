import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { Column, type Label, type NodeProps, type Ref, Sprite } from '#engine';
import { Text } from './Text';

interface StateProps extends NodeProps {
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
