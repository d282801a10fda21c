import { Box } from '#engine';
import { EmptyState } from '#ui/kit/look';

/** Of a sheet that says no more than that; the ring is seen above it. */
export const UNHELD_HEIGHT = 380;

/** Stands on paper where a list would, as long as the tournament is not held. `text` is a language key. */
export const Unheld = ({ text, height }: { text: string; height?: number }) => (
  <Box grow={height ? 0 : 1} height={height ?? 0}>
    <EmptyState text={`#${text}`} />
  </Box>
);
