import { color, textOn, textSize } from '#art/theme';
import { Label, type Props } from '#engine';

const tones = {
  ink: color.ink,
  soft: color.inkSoft,
  faint: color.inkFaint,
  gold: color.goldDeep,
  jade: color.jadeDeep,
  cinnabar: color.cinnabar,
  /** On dark silk. */
  light: textOn.dark,
  white: color.paper,
} as const;

export type Tone = keyof typeof tones;
export type TextSize = keyof typeof textSize;

type TextProps = Props<Label> & { size?: TextSize; tone?: Tone };

/** A label in one of the game's sizes and colours. */
export const Text = ({ size = 'body', tone = 'ink', ...props }: TextProps) => (
  <Label fontSize={textSize[size]} color={tones[tone]} {...props} />
);

/** The name of a window or of one of its parts, brushed. */
export const Title = ({ size = 'title', ...props }: TextProps) => (
  <Text size={size} face="title" bold={true} {...props} />
);

/** For a name that must fit into its box: it stays on one line, and shrinks. */
export const oneLine = { wrap: false, overflow: 'shrink' } as const;

/** For a name in less than 150 of width: the longest ones take two small lines. */
export const narrowName = { height: 32, wrap: true, overflow: 'shrink' } as const;

/** For a line of light text that stands on a picture. */
export const outlined = { outlineColor: color.nightDeep, outlineWidth: 3, wrap: false };

/** The same for dark text, where the picture is bright. */
export const onBright = { outlineColor: color.paper, outlineWidth: 3, wrap: false };
