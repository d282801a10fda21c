import { color, radius, space } from '#art/theme';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, Column, Component, type Label, Nested, type Node, prefab, Row, Shapes, type Sprite } from '#engine';
import { type BannerView, GuildBanner } from '#features/guild/hall/banner/BannerView';
import type { HegemonyLeagueRank } from '#protocol/leagueHegemony';
import { Card, Divider, oneLine, Text, Title } from '#ui/kit/look';
import { leagueName } from '../../match/leagueName';
import { isOwnSide } from '../../match/ownSide';
import { GUILDS_A_MATCH } from '../rules';

const FILLED = 0x714d2f;
const EMPTY = 0x8082a4;
const OWN = 0xd97000;
const IDLE_TITLE = 0x495379;
const IDLE_GROUND = 0xdde0f2;

/** The colours of the own guild and of empty places are too pale for paper. */
const plate = (fill: number, stroke: number) =>
  [{ kind: 'box', radius: radius.small, fill, stroke, strokeWidth: 2 }] as const;
const ownPlate = plate(0x2b1a12, color.gold);
const emptyPlate = plate(0x171d2e, EMPTY);

class PreviewCell extends Component {
  label!: Label;
  plate!: Node;

  updateItemData(entrant: HegemonyLeagueRank | undefined): void {
    this.label.text = entrant ? leagueName(entrant.serverId, entrant.leagueName) : Locale('slg.no.rank');
    const isOwn = entrant !== undefined && isOwnSide(entrant.leagueId);
    this.plate.active = isOwn;
    if (isOwn) this.label.color = OWN;
    else this.label.color = entrant ? FILLED : EMPTY;
  }
}

const previewCell = prefab(PreviewCell, f => (
  <Box height={27} grow={1}>
    <Shapes bindNode={f.plate} shapes={ownPlate} left={28} right={28} centerY={0} height={27} />
    <Text bind={f.label} size="small" height={27} left={32} right={32} centerY={0} align="center" {...oneLine} />
  </Box>
));

const winnerCell = prefab(PreviewCell, f => (
  <Box height={40}>
    <Shapes bindNode={f.plate} shapes={ownPlate} left={-8} right={0} top={0} bottom={0} />
    <Text bind={f.label} size="heading" bold={true} height={36} left={0} right={6} centerY={0} {...oneLine} />
  </Box>
));

/** The guilds of one weekly match in the bracket, its winner with a banner; grey while there are none. */
export class WeekColumn extends Component {
  ground!: Sprite;
  plate!: Node;
  title!: Label;
  banner!: BannerView;
  winner!: PreviewCell;
  cells!: Node;

  show(week: number, entrants: readonly HegemonyLeagueRank[]): void {
    const hasResults = entrants.length > 0;
    this.ground.tint = hasResults ? color.white : IDLE_GROUND;
    this.plate.active = !hasResults;
    this.title.text = LocaleFormat('slg.season.week', week);
    this.title.color = hasResults ? FILLED : IDLE_TITLE;
    this.title.outlineWidth = hasResults ? 2 : 0;
    const [first, ...others] = Array.from({ length: GUILDS_A_MATCH }, (_, slot) => entrants.at(slot));
    this.banner.node.active = hasResults;
    this.banner.show(first?.bannerId ?? '');
    this.winner.updateItemData(first);
    this.winner.label.align = hasResults ? 'left' : 'center';
    UpdateLayoutItemList(this.cells, previewCell, others, (node, entrant) =>
      node.getComponent(PreviewCell)!.updateItemData(entrant),
    );
  }
}

export const weekColumn = prefab(WeekColumn, f => (
  <Card bindGround={f.ground} gap={0} padding={[8, 14, 12, 14]}>
    <Title bind={f.title} size="body" align="center" outlineColor={color.goldLight} wrap={false} />
    <Divider />
    <Column grow={1}>
      <Shapes bindNode={f.plate} shapes={emptyPlate} floating={true} left={2} right={2} top={2} bottom={0} />
      <Row height={54} gap={space.small} justify="center">
        <GuildBanner bind={f.banner} size={54} />
        <Nested of={winnerCell} bind={f.winner} width={184} />
      </Row>
      <Column bindNode={f.cells} grow={1} />
    </Column>
  </Card>
));
