import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Box, type Label, Nested, prefab, Row, Sprite } from '#engine';
import type { ETrilifeSeasonType } from '#enums';
import type { RankV2Entry } from '#protocol/rankV2';
import { Icon, type ItemIcon, iconOf } from '#ui/items/icon';
import { ListViewItem } from '#ui/kit/list';
import { ListRow, Text } from '#ui/kit/look';
import { type PlaceMark, placeMark } from '#ui/people/PlaceMark';
import { type PlayerHead, playerHead } from '#ui/people/PlayerHead';
import { groundOfPlace } from '#ui/people/RankRow';
import { shownName } from '#ui/people/shownName';
import { prizeRow } from './rules';

/** A place in the ranking by stars, with what it wins. */
export class TrilifeChallengeItem extends ListViewItem<RankV2Entry, ETrilifeSeasonType> {
  rankBg!: Sprite;
  mark!: PlaceMark;
  playerHead!: PlayerHead;
  playerName!: Label;
  starNum!: Label;
  item!: ItemIcon;

  override OnInitItem(entries: readonly RankV2Entry[], season: ETrilifeSeasonType): void {
    const entry = entries[this._index];
    this.show(entry, season, groundOfPlace(entry.rank, false));
  }

  show({ rank, value, info }: RankV2Entry, season: ETrilifeSeasonType, ground: string): void {
    const prize = rank > 0 ? prizeRow(dal.tploader, season, rank)?.prize(0) : undefined;
    this.rankBg.path = ground;
    this.mark.show(rank);
    this.playerHead.showWithCard(info?.player);
    this.playerName.text = shownName(info?.player);
    this.starNum.text = String(value);
    this.item.node.active = Boolean(prize);
    if (prize) this.item.updateView(iconOf(prize, { canTouch: true }));
  }
}

export const trilifeChallengeItem = prefab(TrilifeChallengeItem, f => (
  <ListRow bindGround={f.rankBg} gap={space.small} padding={[0, 20, 4, 14]}>
    <Nested of={placeMark} bind={f.mark} />
    <Nested of={playerHead} name="BtnHead" bind={f.playerHead} />
    <Text bind={f.playerName} grow={1} bold={true} height={30} wrap={false} overflow="shrink" />
    <Row width={94} gap={space.tight}>
      <Sprite path={piece.mark.star} width={30} />
      <Text bind={f.starNum} size="heading" tone="cinnabar" bold={true} wrap={false} />
    </Row>
    <Box width={66} height={66}>
      <Icon name="Prize" bind={f.item} scale={0.58} />
    </Box>
  </ListRow>
));
