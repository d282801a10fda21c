import { piece } from '#art/pieces';
import { Component, prefab, Row, Sprite } from '#engine';
import { MOST_STARS } from './rules';

const SIZE = 22;

export class Stars extends Component {
  /** The places beyond them are unlit. */
  show(count: number): void {
    for (const [index, star] of this.node.children.entries())
      star.getComponent(Sprite)!.path = index < count ? piece.mark.star : piece.mark.star_empty;
  }
}

export const stars = prefab(Stars, () => (
  <Row width={MOST_STARS * SIZE} height={SIZE}>
    {Array.from({ length: MOST_STARS }, () => (
      <Sprite path={piece.mark.star} width={SIZE} height={SIZE} />
    ))}
  </Row>
));
