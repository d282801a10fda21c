import { glyphPicture } from '#art/glyphPicture';
import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { HONOR_TEAMS } from '#battle/rules/teams';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Column, Component, Grid, type Label, Nested, type Node, prefab, Sprite } from '#engine';
import type { HonorFormation } from '#protocol/honor';
import { CostRow, ListRow, Text, Title } from '#ui/kit/look';
import { type PowerBadge, powerBadge } from '#ui/people/PowerBadge';
import { showHeads } from '#ui/people/teamHeads';

/** The player's team against the target's. */
export interface HonorHouseTeamInfo {
  readonly teamId: number;
  readonly red?: HonorFormation;
  readonly blue?: HonorFormation;
}

class TeamSide extends Component {
  team!: Node;
  nobody!: Node;
  power!: PowerBadge;

  show(team: HonorFormation | undefined): void {
    const roles = team?.roles.filter(({ tid }) => tid !== 0) ?? [];
    const mates = roles.map(({ tid, level, quality }) => ({ roleId: tid, level, quality }));
    showHeads(this.team, mates, { scale: 0.56 });
    this.nobody.active = roles.length === 0;
    this.power.show(team?.power ?? 0);
  }
}

const teamSide = prefab(TeamSide, f => (
  <Column width={216} gap={4} align="center">
    <Grid bindNode={f.team} columns={3} gap={space.tight} />
    <Text bindNode={f.nobody} text="#godFight.noTeam" size="small" tone="faint" />
    <Nested of={powerBadge} bind={f.power} />
  </Column>
));

export class HonorHouseTeamItem extends Component {
  title!: Label;
  red!: TeamSide;
  blue!: TeamSide;

  show({ teamId, red, blue }: HonorHouseTeamInfo): void {
    this.title.text = LocaleFormat('honor.team', teamId + 1);
    this.red.show(red);
    this.blue.show(blue);
  }
}

const teamItem = prefab(HonorHouseTeamItem, f => (
  <ListRow height={200} gap={0}>
    <Nested of={teamSide} name="Red" bind={f.red} />
    <Column grow={1} align="center">
      <Sprite picture={glyphPicture('crossedSwords')} width={48} height={48} />
      <Title bind={f.title} size="body" tone="gold" wrap={false} />
    </Column>
    <Nested of={teamSide} name="Blue" bind={f.blue} />
  </ListRow>
));

export const showTeams = (column: Node, teams: readonly HonorHouseTeamInfo[]): void =>
  UpdateLayoutItemList(column, teamItem, teams, (node, team) => node.getComponent(HonorHouseTeamItem)!.show(team));

class ClosedTeam extends Component {
  reason!: Label;
}

const closedTeam = prefab(ClosedTeam, f => (
  <CostRow padding={[0, 20, 0, 12]}>
    <Sprite path={piece.mark.lock_gold} width={24} />
    <Text bind={f.reason} size="small" tone="light" wrap={false} />
  </CostRow>
));

/** The fights that do not take place, and why. */
export const showClosedTeams = (column: Node, teamIds: readonly number[]): void =>
  UpdateLayoutItemList(column, closedTeam, teamIds, (node, teamId) => {
    const reason = Locale(teamId < HONOR_TEAMS.length ? 'honor.closed.rank' : 'honor.closed.never');
    node.getComponent(ClosedTeam)!.reason.text = `${LocaleFormat('honor.team', teamId + 1)} · ${reason}`;
  });
