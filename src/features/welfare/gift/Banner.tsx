import { space } from '#art/theme';
import { Column, type Props, Sprite } from '#engine';
import { BANNER } from './art';

/** The picture at the head of an offer. Its children stand in its dark half. */
export const Banner = ({ children, ...props }: Props<Sprite>) => (
  <Sprite {...BANNER} {...props}>
    <Column left={26} width={270} centerY={4} gap={space.tight} align="start">
      {children}
    </Column>
  </Sprite>
);
