import { space } from '#art/theme';
import { Column } from '#engine';
import { onBright, outlined, Text, Title } from '#ui/kit/look';
import type { ActivityTab } from './ActivityLook';

interface LargeWordsProps {
  readonly tab: ActivityTab;
  readonly isBright?: boolean;
}

/** What a tab is called, written on the place itself. */
export const LargeWords = ({ tab: { text, title = text, about }, isBright }: LargeWordsProps) => {
  const edge = isBright ? onBright : outlined;
  return (
    <Column left={12} width={330} centerY={0} gap={space.tight}>
      <Title name="Heading" text={`#${title}`} fontSize={52} tone={isBright ? 'ink' : 'light'} {...edge} />
      <Text text={about && `#${about}`} size="small" tone={isBright ? 'ink' : 'white'} {...edge} wrap={true} />
    </Column>
  );
};
