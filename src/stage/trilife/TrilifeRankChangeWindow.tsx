import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { Component, type Label, Nested, prefab, Row, Sprite } from '#engine';
import { Card, ListRow, Popup, Text, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { trilifeArt } from './art';
import type { SeenPlace } from './seenPlace';

const RISE = { path: piece.mark.up, color: 0x0c9556 } as const;
const FALL = { path: piece.mark.down, color: 0xe72934 } as const;

export interface RankChange {
  readonly old?: SeenPlace;
  readonly cur: { readonly rank: number; readonly value: number };
}

/** A number, and by how much it has got better or worse. */
class ChangeLine extends Component {
  current!: Label;
  changeIcon!: Sprite;
  changeNum!: Label;

  show(current: number, gain: number): void {
    const { path, color } = gain > 0 ? RISE : FALL;
    this.current.text = String(current);
    this.changeIcon.node.active = gain !== 0;
    this.changeIcon.path = path;
    this.changeNum.text = gain === 0 ? '' : String(Math.abs(gain));
    this.changeNum.color = color;
  }
}

const starsLine = prefab(ChangeLine, f => (
  <ListRow width={480} height={84} padding={[0, 24, 4, 32]}>
    <Text text="#trilife.change.stars" tone="soft" grow={1} />
    <Title bind={f.current} />
    <Row width={120} gap={space.tight}>
      <Sprite name="Trend" bind={f.changeIcon} height={32} />
      <Text bind={f.changeNum} size="heading" bold={true} />
    </Row>
  </ListRow>
));

/** The place, large beside the stone that it is written on. */
const placeCard = prefab(ChangeLine, f => (
  <Card width={216} padding={space.medium} gap={0} align="center">
    <Text text="#trilife.change.place" size="small" tone="soft" />
    <Title bind={f.current} fontSize={64} tone="gold" />
    <Row gap={space.tight} height={34}>
      <Sprite name="Trend" bind={f.changeIcon} height={30} />
      <Text bind={f.changeNum} size="heading" bold={true} />
    </Row>
  </Card>
));

/** What has changed since the player last looked. */
export class TrilifeRankChangeWindow extends UIBaseWindow<RankChange> {
  place!: ChangeLine;
  stars!: ChangeLine;

  protected override initView(): void {
    const { old: { oldRank = 0, oldStar = 0 } = {}, cur } = this.initData;
    // Who had no place before has neither risen nor fallen.
    this.place.show(cur.rank, oldRank === 0 ? 0 : oldRank - cur.rank);
    this.stars.show(cur.value, cur.value - oldStar);
  }
}

export default prefab(TrilifeRankChangeWindow, f => (
  <Popup title="#trilife.change.title">
    <Sprite picture={trilifeArt.stone()} width={480} height={189}>
      <Nested of={placeCard} name="Place" bind={f.place} right={16} centerY={0} />
    </Sprite>
    <Nested of={starsLine} name="Stars" bind={f.stars} />
  </Popup>
));
