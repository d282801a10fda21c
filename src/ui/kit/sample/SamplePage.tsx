import { space } from '#art/theme';
import { type Children, Column, Fill } from '#engine';

/** A screen with a column of things to try. */
export const SamplePage = ({ children }: { children: Children }) => (
  <Fill>
    <Column gap={space.small} left={space.large} right={space.large} top={48} bottom={48}>
      {children}
    </Column>
  </Fill>
);
