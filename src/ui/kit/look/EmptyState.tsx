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
  /** Large where a whole screen is empty. */
  size?: keyof typeof sizes;
  /** The drawing to show, such as an empty sack on its hook, or the seat of a guest; by default somebody asleep. */
  still?: Still;
  /** A picture that belongs to the place, in place of `still`. */
  picture?: Picture;
}

/** Seconds that an answer may take before a visible node is hidden. Most come sooner, so that it does not flicker. */
const PATIENCE_SECONDS = 0.4;

/** Hides its node while the server owes an answer: until then nobody knows whether there is nothing. */
export class OnceAnswered extends Component {
  private _waited = 0;

  /** A node that appears is hidden at once while an answer is out, also one that is only asked for in this frame. */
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
 * Shown in place of an empty list, once the server has answered. Its children, such as the time until something begins,
 * stand below its text.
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

/**
 * Makes the picture that stands below a short list, something that belongs to the place:
 * `m_Rest={restOf(art.plinths)}`.
 */
export const restOf = (draw: () => Picture) =>
  prefab(ListRest, () => {
    const picture = draw();
    return <Sprite picture={picture} width={picture.width} height={picture.height} />;
  });
