import { color } from '#art/theme';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Column, Component, type Label, type Node, prefab, type Sprite } from '#engine';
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
    this.label.bold = entrant?.rank === 1;
  }
}

const previewCell = prefab(PreviewCell, f => (
  <Text bind={f.label} size="small" width={WEEK.width - 36} height={29} align="center" {...oneLine} />
));

/** The guilds of one weekly match in the bracket; grey while there are none. */
export class WeekColumn extends Component {
  ground!: Sprite;
  title!: Label;
  cells!: Node;

  show(week: number, entrants: readonly HegemonyLeagueRank[]): void {
    const hasResults = entrants.length > 0;
    this.ground.tint = hasResults ? color.white : IDLE_GROUND;
    this.title.text = LocaleFormat('slg.season.week', week);
    this.title.color = hasResults ? FILLED : IDLE_TITLE;
    this.title.outlineWidth = hasResults ? 2 : 0;
    const slots = Array.from({ length: GUILDS_A_MATCH }, (_, slot) => entrants.at(slot));
    UpdateLayoutItemList(this.cells, previewCell, slots, (node, entrant) =>
      node.getComponent(PreviewCell)!.updateItemData(entrant),
    );
  }
}

export const weekColumn = prefab(WeekColumn, f => (
  <Card bindGround={f.ground} {...WEEK} gap={2} padding={[14, 18, 14, 18]}>
    <Title bind={f.title} size="heading" align="center" outlineColor={color.goldLight} wrap={false} />
    <Divider />
    <Column bindNode={f.cells} gap={0} />
  </Card>
));
