import { piece } from '#art/pieces';
import { color, textSize } from '#art/theme';
import {
  Box,
  EditBox,
  Label,
  Mask,
  Nested,
  type NodeProps,
  type Props,
  prefab,
  type Ref,
  Sprite,
  Toggle,
} from '#engine';
import { ProgressBarComp } from '../widgets/ProgressBarComp';

/** A line that the player writes. */
export const InputField = ({ add, ...props }: Props<EditBox>) => (
  <EditBox
    add={[<Sprite path={piece.control.input} />, add]}
    width={400}
    height={56}
    fontSize={textSize.body}
    color={color.ink}
    placeholderColor={color.inkFaint}
    {...props}
  />
);

/** Turns something on and off. */
export const Switch = ({ add, ...props }: Props<Toggle>) => (
  <Toggle add={[<Sprite path={piece.control.toggle} />, add]} {...props}>
    <Sprite name="mark" path={piece.control.toggle_on} active={false} />
  </Toggle>
);

/** A box with a check mark. */
export const Check = ({ add, ...props }: Props<Toggle>) => (
  <Toggle add={[<Sprite path={piece.control.check} />, add]} {...props}>
    <Sprite name="mark" path={piece.control.check_on} active={false} />
  </Toggle>
);

type BarColor = 'gold' | 'jade' | 'cinnabar' | 'azure';

export interface ProgressProps extends Omit<NodeProps, 'grow'> {
  width?: number;
  height?: number;
  color?: BarColor;
  /** Shows the progress as a part of `labelMax`, as a percentage, or what code writes into `barLabel`. */
  text?: 'count' | 'percent' | 'own';
  bind?: Ref<ProgressBarComp>;
}

const EDGE = 3;

/** How far something has come: `bar.progress = 40`. */
export const Progress = ({ width = 300, height = 24, color: fill = 'jade', text, ...props }: ProgressProps) => {
  const layout = prefab(
    ProgressBarComp,
    f => (
      <Sprite path={piece.bar.track} width={width} height={height}>
        <Box add={<Mask bind={f.barMask} />}>
          <Sprite bind={f.barSprite} path={piece.bar[fill]} width={width - 2 * EDGE} height={height - 2 * EDGE} />
        </Box>
        {text && (
          <Label
            bind={f.barLabel}
            fontSize={textSize.body}
            bold={true}
            color={color.white}
            outlineColor={color.nightDeep}
            outlineWidth={3}
            width={width - height}
            align="center"
            wrap={false}
            overflow="shrink"
          />
        )}
      </Sprite>
    ),
    { useLabelPercent: text === 'percent', useLabelNow: text === 'own' },
  );
  return <Nested of={layout} {...props} />;
};
