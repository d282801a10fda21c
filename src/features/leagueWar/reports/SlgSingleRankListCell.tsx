/*
 * Draws one row of a ranking that holds either leagues or players. Rows of the list come in
 * through `OnInitItem`, while `showOwn` fills a cell for the own league or player, taking names
 * and pictures from the guild and session data. Both first call `showPlace` for what the two kinds
 * share, then fill in the banner or the head, and end in `showNames`.
 */
import { piece } from '#art/pieces';
import { color, space } from '#art/theme';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Column, type Label, Nested, prefab, type Sprite } from '#engine';
import { type BannerView, GuildBanner } from '#features/guild/hall/banner/BannerView';
import type { RankV2Entry } from '#protocol/rankV2';
import { ListViewItem } from '#ui/kit/list';
import { ListRow, oneLine, Text, Title } from '#ui/kit/look';
import { isSelf } from '#ui/people/isSelf';
import { type PlaceMark, placeMark } from '#ui/people/PlaceMark';
import { type PlayerHead, playerHead } from '#ui/people/PlayerHead';
import { groundOfPlace } from '#ui/people/RankRow';
import { ROW_WIDTH } from '../hud/look';
import { isOwnSide } from '../match/ownSide';

/** A league's place in the match, or a player's. The list tells it whether it holds leagues. */
export class SlgSingleRankListCell extends ListViewItem<RankV2Entry, boolean> {
  ground!: Sprite;
  mark!: PlaceMark;
  head!: PlayerHead;
  banner!: BannerView;
  nameLabel!: Label;
  note!: Label;
  score!: Label;

  override OnInitItem(entries: readonly RankV2Entry[], isLeague: boolean): void {
    const { id, rank, value, info } = entries[this._index];
    // `id` is a league's or a player's depending on the list, so the own row has to be found by a
    // different check for each.
    this.showPlace(groundOfPlace(rank, isLeague ? isOwnSide(id) : isSelf(id)), rank, value, isLeague);
    if (isLeague) this.showLeague(id, info?.league);
    else {
      this.head.showWithCard(info?.player);
      this.showNames(info?.player?.name, info?.league?.name);
    }
  }

  /** The line below the list. Who has no place yet is in no row of it. */
  showOwn(my: RankV2Entry | null | undefined, isLeague: boolean): void {
    const { myGuildInfo: guild } = dal.guild;
    const me = dal.session.playerInfo;
    // Only rank and score come from the entry. Without one both are 0, and the name and picture
    // still appear.
    this.showPlace(piece.row.own, my?.rank ?? 0, my?.value ?? 0, isLeague);
    if (isLeague) this.showLeague(guild?.guildId ?? 0, guild);
    else {
      this.head.updateView(me);
      this.showNames(me?.name, guild?.name);
    }
  }

  /**
   * Head and banner take the same place in the row, and just one is active. Both are set each
   * time, so a cell that turns from a league to a player loses its banner.
   */
  private showPlace(ground: string, rank: number, score: number, isLeague: boolean): void {
    this.ground.path = ground;
    this.mark.show(rank);
    this.score.text = String(score);
    this.head.node.active = !isLeague;
    this.banner.node.active = isLeague;
  }

  /**
   * The type asks for no more than a name and a banner id, so a ranking entry's league and the own
   * guild both fit. A league whose id is in `failLeaguse` gets a grey banner and a cinnabar note;
   * any other keeps its colours and gets a green one.
   */
  private showLeague(leagueId: number, league: { name: string; bannerId: string } | null | undefined): void {
    const isOut = dal.league.failLeaguse.includes(leagueId);
    this.banner.show(league?.bannerId ?? '');
    this.banner.node.grayscale = isOut;
    this.showNames(league?.name, Locale(isOut ? 'slg.rank.out' : 'slg.rank.in'));
    this.note.color = isOut ? color.cinnabar : color.jadeDeep;
  }

  /**
   * The defaults let callers pass on a name that may be undefined, which then becomes an empty
   * text.
   */
  private showNames(name = '', note = ''): void {
    this.nameLabel.text = name;
    this.note.text = note;
  }
}

export const slgSingleRankListCell = prefab(SlgSingleRankListCell, f => (
  <ListRow bindGround={f.ground} width={ROW_WIDTH} gap={space.small} padding={[0, 18, 4, 14]}>
    <Nested of={placeMark} bind={f.mark} />
    <Nested of={playerHead} name="BtnHead" bind={f.head} />
    <GuildBanner bind={f.banner} size={92} />
    <Column grow={1} gap={space.tight}>
      <Text bind={f.nameLabel} bold={true} height={30} {...oneLine} />
      <Text bind={f.note} size="small" tone="soft" height={26} {...oneLine} />
    </Column>
    <Column width={90} align="center">
      <Text text="#slg.score" size="tiny" tone="soft" />
      <Title bind={f.score} size="heading" tone="cinnabar" width={90} align="center" {...oneLine} />
    </Column>
  </ListRow>
));
