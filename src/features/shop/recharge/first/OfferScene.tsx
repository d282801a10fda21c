import { space } from '#art/theme';
import { Box, type Children, Column, Nested, type Ref } from '#engine';
import { type RoleShowcase, roleShowcase } from './RoleShowcase';

/** The upper part of an offer's window: the role at the left, and words at the right. */
export const OfferScene = ({ bind, children }: { bind: Ref<RoleShowcase>; children?: Children }) => (
  <Box grow={1}>
    <Nested of={roleShowcase} bind={bind} left={0} centerY={0} />
    <Column right={0} top={84} width={270} gap={space.small} align="center">
      {children}
    </Column>
  </Box>
);
