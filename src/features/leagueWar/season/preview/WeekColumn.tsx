import { color, space } from '#art/theme';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Column, Component, type Label, Nested, type Node, prefab, Row, type Sprite } from '#engine';
import { type BannerView, GuildBanner } from '#features/guild/hall/banner/BannerView';
import type { HegemonyLeagueRank } from '#protocol/leagueHegemony';
import { Card, Divider, oneLine, Text, Title } from '#ui/kit/look';
import { leagueName } from '../../match/leagueName';
import { isOwnSide } from '../../match/ownSide';
import { GUILDS_A_MATCH } from '../rules';

export const WEEK = { width: 256, height: 228 };

const FILLED = 0x714d2f;
const EMPTY = 0x8082a4;
const OWN = 0xd97000;
const IDLE_TITLE = 0x495379;
const IDLE_GROUND = 0xdde0f2;

class PreviewCell extends Component {
  label!: Label;

  updateItemData(entrant: HegemonyLeagueRank | undefined): void {
    this.label.text = entrant ? leagueName(entrant.serverId, entrant.leagueName) : Locale('slg.no.rank');
    if (entrant) this.label.color = isOwnSide(entrant.leagueId) ? OWN : FILLED;
    else this.label.color = EMPTY;
  }
}

const previewCell = prefab(PreviewCell, f => (
  <Text bind={f.label} size="tiny" width={WEEK.width - 36} height={25} align="center" {...oneLine} />
));

const winnerCell = prefab(PreviewCell, f => <Text bind={f.label} bold={true} height={34} {...oneLine} />);

/** The guilds of one weekly match in the bracket, its winner with a banner; grey while there are none. */
export class WeekColumn extends Component {
  ground!: Sprite;
  title!: Label;
  banner!: BannerView;
  winner!: PreviewCell;
  cells!: Node;

  show(week: number, entrants: readonly HegemonyLeagueRank[]): void {
    const hasResults = entrants.length > 0;
    this.ground.tint = hasResults ? color.white : IDLE_GROUND;
    this.title.text = LocaleFormat('slg.season.week', week);
    this.title.color = hasResults ? FILLED : IDLE_TITLE;
    this.title.outlineWidth = hasResults ? 2 : 0;
    const [first, ...others] = Array.from({ length: GUILDS_A_MATCH }, (_, slot) => entrants.at(slot));
    this.banner.node.active = hasResults;
    this.banner.show(first?.bannerId ?? '');
    this.winner.updateItemData(first);
    UpdateLayoutItemList(this.cells, previewCell, others, (node, entrant) =>
      node.getComponent(PreviewCell)!.updateItemData(entrant),
    );
  }
}

export const weekColumn = prefab(WeekColumn, f => (
  <Card bindGround={f.ground} {...WEEK} gap={2} padding={[8, 18, 8, 18]}>
    <Title bind={f.title} size="body" align="center" outlineColor={color.goldLight} wrap={false} />
    <Divider />
    <Row height={64} gap={space.small} justify="center">
      <GuildBanner bind={f.banner} size={60} />
      <Nested of={winnerCell} bind={f.winner} width={150} />
    </Row>
    <Column bindNode={f.cells} gap={0} />
  </Card>
));
