import { Box, type Picture } from '#engine';
import { EmptyState } from '#ui/kit/look';
import { art } from './art';

interface UnheldProps {
  /** A language key. */
  text: string;
  height?: number;
  /** The drawing to show. By default the sweeper, on paper. */
  picture?: Picture;
}

/** Stands where a list would, as long as the tournament is not held. */
export const Unheld = ({ text, height, picture }: UnheldProps) => (
  <Box grow={height ? 0 : 1} height={height ?? 0}>
    <EmptyState text={`#${text}`} tone={picture ? 'light' : 'soft'} picture={picture ?? art.sweeper()} />
  </Box>
);
