import { piece, pressed } from '#art/pieces';
import { textOn } from '#art/theme';
import { Button, Column, type Label, type Ref, Sprite } from '#engine';
import { Text, Title } from '#ui/kit/look';
import { art } from '../art';

interface RollButtonProps {
  readonly name: string;
  readonly isLucky: boolean;
  /** Takes the number of such dice that the player has. */
  readonly bindAmount: Ref<Label>;
}

export function RollButton({ name, isLucky, bindAmount }: RollButtonProps) {
  const kind = isLucky ? 'secondary' : 'primary';
  const path = piece.button[kind];
  const text = isLucky ? '#huaDengStreet.lucky' : '#huaDengStreet.roll';
  return (
    <Sprite name={name} path={path} width={200} height={88} add={<Button pressedPath={pressed(path)} />}>
      <Sprite picture={isLucky ? art.luckyFace(6) : art.face(5)} width={54} height={54} x={-54} y={3} angle={12} />
      <Column left={84} right={12} centerY={2} align="center">
        <Title text={text} size="heading" color={textOn[kind]} wrap={false} />
        <Text name="Amount" bind={bindAmount} size="small" bold={true} color={textOn[kind]} wrap={false} />
      </Column>
    </Sprite>
  );
}
