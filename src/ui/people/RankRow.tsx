import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Column, type Label, Nested, prefab, Row, type Sprite } from '#engine';
import type { RankV2Entry } from '#protocol/rankV2';
import { ListViewItem } from '#ui/kit/list';
import { ListRow, Text } from '#ui/kit/look';
import { type PlaceMark, placeMark } from './PlaceMark';
import { type PlayerHead, playerHead } from './PlayerHead';
import { type PowerBadge, powerBadge } from './PowerBadge';
import { shownName } from './shownName';

/** What a list's rows say at their right. */
export interface RankWording {
  /** What the value is: "关卡". */
  readonly caption: string;
  value(entry: RankV2Entry): string;
  /** Where the mode's robots begin, if not at the usual id. */
  readonly firstRobot?: number;
}

const PODIUM = [piece.row.first, piece.row.second, piece.row.third];

/** A player's place in a rank list: the cell of a list, or with `showOwn` the line below it. */
export class RankRow extends ListViewItem<RankV2Entry, RankWording> {
  ground!: Sprite;
  mark!: PlaceMark;
  head!: PlayerHead;
  nameLabel!: Label;
  power!: PowerBadge;
  caption!: Label;
  value!: Label;

  override OnInitItem(entries: readonly RankV2Entry[], wording: RankWording): void {
    this.show(entries[this._index], wording);
  }

  /** Takes the `my` of a page; until one has come, the player is not ranked. */
  showOwn(my: RankV2Entry | null | undefined, wording: RankWording): void {
    const me = dal.session.playerInfo;
    const isRanked = my && my.rank > 0;
    this.ground.path = piece.row.own;
    this.mark.show(my?.rank ?? 0);
    this.head.showWithCard(me);
    this.nameLabel.text = me?.name ?? '';
    this.power.show(dal.user.userPower);
    this.caption.text = wording.caption;
    this.value.text = isRanked ? wording.value(my) : Locale('people.unranked');
  }

  private show(entry: RankV2Entry, wording: RankWording): void {
    const player = entry.info?.player;
    const isOwn = entry.id === dal.session.playerInfo?.playerId;
    this.ground.path = PODIUM[entry.rank - 1] ?? (isOwn ? piece.row.own : piece.row.plain);
    this.mark.show(entry.rank);
    this.head.showWithCard(player);
    this.nameLabel.text = shownName(player, wording.firstRobot);
    this.power.show(player?.power ?? 0);
    this.caption.text = wording.caption;
    this.value.text = wording.value(entry);
  }
}

/** For a place of another width than a full window's. */
export const rankRowOf = (width: number) =>
  prefab(RankRow, f => (
    <ListRow bindGround={f.ground} width={width} gap={space.small} padding={[0, 18, 4, 14]}>
      <Nested of={placeMark} bind={f.mark} />
      <Nested of={playerHead} name="BtnHead" bind={f.head} />
      <Column grow={1} gap={space.tight}>
        <Text bind={f.nameLabel} bold={true} height={30} wrap={false} overflow="shrink" />
        <Row>
          <Nested of={powerBadge} bind={f.power} />
        </Row>
      </Column>
      <Column width={104} align="center">
        <Text bind={f.caption} size="tiny" tone="soft" />
        <Text
          bind={f.value}
          size="heading"
          tone="cinnabar"
          bold={true}
          width={104}
          align="center"
          wrap={false}
          overflow="shrink"
        />
      </Column>
    </ListRow>
  ));

export const rankRow = rankRowOf(584);
