import { space } from '#art/theme';
import { Column, type Label, type NodeProps, type Ref, Sprite } from '#engine';
import { Text, Title } from '#ui/kit/look';
import { art, CARD_FACE, type Card } from '../market/art';

interface CardFaceProps extends NodeProps {
  card: Card;
  bindName: Ref<Label>;
  saying: string;
}

/** A card that is sold for money. Children stand below its saying. */
export const CardFace = ({ card, bindName, saying, children, ...props }: CardFaceProps) => (
  <Sprite picture={art.card(card)} {...CARD_FACE} {...props}>
    <Column left={34} top={26} width={216} gap={space.small} align="start">
      <Title bind={bindName} fontSize={58} tone="light" wrap={false} />
      <Text text={saying} size="small" tone="white" />
      {children}
    </Column>
  </Sprite>
);
