import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { SLOTS } from '#battle/rules/enemies';
import { HONOR_TEAMS } from '#battle/rules/teams';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { Column, Component, type Label, Nested, type Node, prefab, Row, Sprite } from '#engine';
import type { HonorFormation } from '#protocol/honor';
import { roleIcon } from '#roles/views/index';
import { updateItemIconList } from '#ui/items/icon';
import { ListViewItem } from '#ui/kit/list';
import { goldSign, ListRow, Text, Title } from '#ui/kit/look';
import { type PowerBadge, powerBadge } from '#ui/people/PowerBadge';

export interface HonorHouseTeamInfo {
  readonly teamId: number;
  /** It takes part in the fight; else it is locked. */
  readonly state: boolean;
  readonly red?: HonorFormation;
  readonly blue?: HonorFormation;
}

const ICON_SCALE = 0.56;

/** One side of a row: two lines of heads and their power, or a lock. */
class TeamSide extends Component {
  front!: Node;
  back!: Node;
  power!: PowerBadge;
  lock!: Node;

  show(team: HonorFormation | undefined, isOpen: boolean): void {
    const roles = team?.roles.filter(({ tid }) => tid !== 0) ?? [];
    const icons = roles.map(({ tid, level, quality }) => roleIcon(tid, { level, quality, scale: ICON_SCALE }));
    updateItemIconList(this.front, icons.slice(0, SLOTS / 2));
    updateItemIconList(this.back, icons.slice(SLOTS / 2));
    this.power.node.active = isOpen;
    this.power.show(team?.power ?? 0);
    this.lock.active = !isOpen;
  }
}

const teamSide = prefab(TeamSide, f => (
  <Column width={216} gap={4} align="center">
    <Row bindNode={f.front} gap={space.tight} />
    <Row bindNode={f.back} gap={space.tight} />
    <Sprite bindNode={f.lock} path={piece.mark.lock_gold} />
    <Nested of={powerBadge} bind={f.power} />
  </Column>
));

/** The player's team against the target's. */
export class HonorHouseTeamItem extends ListViewItem<HonorHouseTeamInfo> {
  title!: Label;
  /** Why nobody fights here. */
  reason!: Label;
  red!: TeamSide;
  blue!: TeamSide;

  override OnInitItem(rows: readonly HonorHouseTeamInfo[]): void {
    const { teamId, state, red, blue } = rows[this._index];
    this.title.text = LocaleFormat('honor.team', teamId + 1);
    this.reason.node.active = !state;
    this.reason.text = Locale(teamId < HONOR_TEAMS.length ? 'honor.closed.rank' : 'honor.closed.never');
    this.red.show(red, state);
    this.blue.show(blue, state);
  }
}

export const teamItem = prefab(HonorHouseTeamItem, f => (
  <ListRow height={200} gap={0}>
    <Nested of={teamSide} name="Red" bind={f.red} />
    <Column grow={1} align="center" gap={space.tight}>
      <Sprite picture={goldSign('crossedSwords')} width={52} height={52} />
      <Title bind={f.title} size="body" tone="gold" wrap={false} />
    </Column>
    <Nested of={teamSide} name="Blue" bind={f.blue} />
    <Text name="Reason" bind={f.reason} size="small" tone="soft" wrap={false} centerX={0} bottom={22} active={false} />
  </ListRow>
));
