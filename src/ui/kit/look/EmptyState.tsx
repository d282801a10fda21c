import { lazily, pictures } from '#art/lazy';
import { space } from '#art/theme';
import { Column, Component, type Label, type NodeProps, prefab, type Ref, Sprite } from '#engine';
import { Text, type Tone } from './Text';

const SLEEPER = { width: 240, height: 190 };

const art = pictures('ui/kit', {
  sleeper: () => lazily(SLEEPER.width, SLEEPER.height, async () => (await import('./EmptyStateArt')).sleeper()),
});

const sizes = { small: { width: 144, height: 114 }, large: SLEEPER } as const;

interface StateProps extends NodeProps {
  text: string;
  /** The label, where code writes the text. */
  bindText?: Ref<Label>;
  tone?: Tone;
  /** Large where the whole screen sleeps. */
  size?: keyof typeof sizes;
}

/** Stands where a list has nothing to show. What it holds, such as the time until it goes on, stands below its text. */
export const EmptyState = ({ text, bindText, size = 'small', tone = 'faint', children, ...props }: StateProps) => (
  <Column gap={space.small} justify="center" {...props}>
    <Sprite picture={art.sleeper()} {...sizes[size]} />
    <Text bind={bindText} text={text} tone={tone} align="center" />
    {children}
  </Column>
);

class ListRest extends Component {}

/** For a list that may be short: `m_Rest={listRest}`. */
export const listRest = prefab(ListRest, () => <Sprite picture={art.sleeper()} {...SLEEPER} />);
