import { lazily, pictures } from '#art/lazy';
import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Column, Component, type NodeProps, type Picture, prefab, Sprite } from '#engine';
import type { Still } from './stills';
import { Text, type Tone } from './Text';

const LARGE = { width: 240, height: 190 };

const art = pictures('ui/kit', {
  still: (still: Still) => lazily(LARGE.width, LARGE.height, async () => (await import('./stills')).drawStill(still)),
});

const sizes = { small: { width: 168, height: 133 }, large: LARGE } as const;

interface StateProps extends NodeProps {
  text: string;
  tone?: Tone;
  /** Large where the whole screen sleeps. */
  size?: keyof typeof sizes;
  /** What is left there: the hook without its bag, the seat of a guest. */
  still?: Still;
  /** What the place itself has to show instead. */
  picture?: Picture;
}

/** Seconds that an answer may take before what was true until then is taken back. */
const PATIENCE_SECONDS = 0.4;

/** Cannot be seen while something that was asked has no answer: who knows whether there is nothing? */
export class OnceAnswered extends Component {
  private _waited = 0;

  /** What has just appeared was not true before: it waits at once, also for what is asked in this frame. */
  protected override onEnable(): void {
    this._waited = PATIENCE_SECONDS;
    this.show(!dal.isAsking);
  }

  protected override update(seconds: number): void {
    this._waited = dal.isAsking ? this._waited + seconds : 0;
    this.show(this._waited < PATIENCE_SECONDS);
  }

  private show(isKnown: boolean): void {
    this.node.opacity = isKnown ? 255 : 0;
  }
}

/**
 * Stands where a list has nothing to show, once the server has said so. What it holds, such as the time until it goes on,
 * stands below its text.
 */
export const EmptyState = ({
  text,
  size = 'small',
  tone = 'faint',
  still = 'sleeper',
  picture,
  add,
  children,
  ...props
}: StateProps) => (
  <Column gap={space.small} justify="center" add={[<OnceAnswered />, add]} {...props}>
    {picture ? <Sprite picture={picture} /> : <Sprite picture={art.still(still)} {...sizes[size]} />}
    <Text text={text} tone={tone} align="center" />
    {children}
  </Column>
);

class ListRest extends Component {}

/** Below a list that may be short stands something that belongs to its place: `m_Rest={restOf(art.plinths)}`. */
export const restOf = (draw: () => Picture) =>
  prefab(ListRest, () => {
    const picture = draw();
    return <Sprite picture={picture} width={picture.width} height={picture.height} />;
  });
