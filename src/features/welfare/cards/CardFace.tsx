import { space } from '#art/theme';
import { Column, type Label, type NodeProps, type Ref, Sprite } from '#engine';
import { Text, Title } from '#ui/kit/look';
import { art, CARD_FACE, type Treasure } from '../market/art';

interface CardFaceProps extends NodeProps {
  treasure: Treasure;
  bindName: Ref<Label>;
  saying: string;
}

/** A card that is sold for money. Children lie on it. */
export const CardFace = ({ treasure, bindName, saying, children, ...props }: CardFaceProps) => (
  <Sprite picture={art.card(treasure)} {...CARD_FACE} {...props}>
    <Column left={34} top={36} width={216} gap={space.small}>
      <Title bind={bindName} fontSize={58} tone="light" wrap={false} />
      <Text text={saying} size="small" tone="white" />
    </Column>
    {children}
  </Sprite>
);
