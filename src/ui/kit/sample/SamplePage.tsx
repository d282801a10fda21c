import { space } from '#art/theme';
import { type Children, Column, Fill } from '#engine';
import { SafeArea } from '../adapt/SafeArea';

/** A screen with a column of things to try. */
export const SamplePage = ({ children }: { children: Children }) => (
  <Fill add={<SafeArea />}>
    <Column gap={space.small} left={space.large} right={space.large} top={48} bottom={48}>
      {children}
    </Column>
  </Fill>
);
