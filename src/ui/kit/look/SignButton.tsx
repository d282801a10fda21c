import { piece, pressed } from '#art/pieces';
import { Button, Nested, type NodeProps, prefab, type Ref, Sprite } from '#engine';
import { MeskButton } from '../button/MeskButton';

type Sign = Exclude<keyof typeof piece.button, 'primary' | 'secondary' | 'danger' | 'dark' | 'round'>;

export interface SignButtonProps extends Omit<NodeProps, 'grayscale'> {
  sign: Sign;
  bind?: Ref<MeskButton>;
}

/** A round button with one of the common signs: close, back, help, plus, minus or an arrow. */
export const SignButton = ({ sign, ...props }: SignButtonProps) => {
  const path = piece.button[sign];
  const layout = prefab(MeskButton, () => (
    <Sprite path={path} add={[<Button pressedPath={pressed(path)} />, <MeskButton />]} />
  ));
  return <Nested of={layout} {...props} />;
};
