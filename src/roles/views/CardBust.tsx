import { type Props, type Size, Sprite } from '#engine';

/** A role's bust on a card. What reaches beyond a frame of this size round the card's middle is cut off. */
export const CardBust = ({
  within,
  height,
  y,
  ...props
}: Props<Sprite> & { within: Size; height: number; y: number }) => {
  const width = (height * 3) / 4;
  const side = (width - within.width) / 2;
  const end = (height - within.height) / 2;
  return (
    <Sprite
      width={width}
      height={height}
      y={y}
      trim={{ left: side, right: side, top: end + y, bottom: end - y }}
      {...props}
    />
  );
};
