import { Column, type Label, type Ref } from '#engine';
import { Text } from '#ui/kit/look';

/** One entry of a player's card: a small caption over its value. */
export const Fact = ({ text, value, width = 172 }: { text: string; value: Ref<Label>; width?: number }) => (
  <Column width={width} gap={0} align="center">
    <Text text={text} size="tiny" tone="faint" />
    <Text bind={value} bold={true} width={width - 4} align="center" wrap={false} overflow="shrink" />
  </Column>
);
