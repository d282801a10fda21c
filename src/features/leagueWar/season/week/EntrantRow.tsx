import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { LocaleFormat } from '#core/text/Locale';
import { type Label, Nested, prefab, type Sprite } from '#engine';
import { type BannerView, GuildBanner } from '#features/guild/hall/banner/BannerView';
import type { HegemonyLeagueRank } from '#protocol/leagueHegemony';
import { ListViewItem } from '#ui/kit/list';
import { ListRow, oneLine, Text, Title } from '#ui/kit/look';
import { type PlaceMark, placeMark } from '#ui/people/PlaceMark';
import { groundOfPlace } from '#ui/people/RankRow';
import { leagueName } from '../../match/leagueName';
import { isOwnSide } from '../../match/ownSide';

/** A guild of a match; once that is over, with its place. */
export class EntrantRow extends ListViewItem<HegemonyLeagueRank> {
  ground!: Sprite;
  mark!: PlaceMark;
  banner!: BannerView;
  nameLabel!: Label;
  levelLabel!: Label;

  override OnInitItem(entrants: readonly HegemonyLeagueRank[]): void {
    this.show(entrants[this._index]);
  }

  /** Below the list, where a medal's colour would make it a second row of that place. */
  showOwn(own: HegemonyLeagueRank): void {
    this.show(own);
    this.ground.path = piece.row.own;
  }

  private show(entrant: HegemonyLeagueRank): void {
    this.ground.path = groundOfPlace(entrant.rank, isOwnSide(entrant.leagueId));
    this.mark.node.active = entrant.rank > 0;
    this.mark.show(entrant.rank);
    this.banner.show(entrant.bannerId);
    this.nameLabel.text = leagueName(entrant.serverId, entrant.leagueName);
    this.levelLabel.text = LocaleFormat('slg.season.level', entrant.leagueLv);
  }
}

export const entrantRow = prefab(EntrantRow, f => (
  <ListRow bindGround={f.ground} width={540} height={74} gap={space.small} padding={[0, 24, 4, 18]}>
    <Nested of={placeMark} bind={f.mark} />
    <GuildBanner bind={f.banner} size={64} />
    <Title bind={f.nameLabel} size="body" grow={1} {...oneLine} />
    <Text bind={f.levelLabel} size="small" tone="soft" wrap={false} />
  </ListRow>
));
