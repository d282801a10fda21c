import { materials } from '#art/emboss';
import { small } from '#art/icons/badges';
import { pictures } from '#art/lazy';
import { space } from '#art/theme';
import { Column, type NodeProps, Row, Sprite } from '#engine';
import { RoundButton, Title } from '#ui/kit/look';

// What the screens have in common on which gear is raised.

const art = pictures('ui/gear', { gift: () => small('gift', materials.cinnabar, 48) });

/** Keeps what follows at the foot of the paper. */
export const Foot = ({ children, ...props }: NodeProps) => (
  <Column grow={1} justify="end" gap={space.small} {...props}>
    {children}
  </Column>
);

/** Takes the place of the foot where there is no further step. */
export const Finished = ({ text, ...props }: NodeProps & { text: string }) => (
  <Row name="Finished" grow={1} justify="center" active={false} {...props}>
    <Title text={text} tone="gold" />
  </Row>
);

export const GiftButton = (props: NodeProps) => (
  <RoundButton name="BtnGift" text="#equip.gift" x={262} y={160} {...props}>
    <Sprite picture={art.gift()} y={6} />
  </RoundButton>
);
