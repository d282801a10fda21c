import { piece, selected } from '#art/pieces';
import { color, space } from '#art/theme';
import { EQUIP_BOSS_TEAMS } from '#battle/rules/teams';
import { LocaleFormat } from '#core/text/Locale';
import { Button, Component, Label, prefab, Row, Sprite } from '#engine';
import { Text } from '#ui/kit/look';

/** Chooses whose boss is looked at, where a stage has several enemy teams. */
export class TeamSwitch extends Component {
  /** Begins at the first team, and calls back at once and with each choice. */
  show(teams: number, onChoice: (team: number) => void): void {
    const choose = (team: number) => {
      for (const [index, button] of this.node.children.entries()) {
        button.getComponent(Sprite)!.path = index === team ? selected(piece.tab.pill) : piece.tab.pill;
        button.getComponentInChildren(Label)!.color = index === team ? color.goldLight : color.ink;
      }
      onChoice(team);
    };
    this.node.active = teams > 1;
    for (const [team, button] of this.node.children.entries()) {
      button.active = team < teams;
      button.getComponentInChildren(Label)!.text = LocaleFormat('equipBoss.team', team + 1);
      button.getComponent(Button)!.onClick = () => choose(team);
    }
    choose(0);
  }
}

export const teamSwitch = prefab(TeamSwitch, () => (
  <Row gap={space.tight} height={48}>
    {EQUIP_BOSS_TEAMS.map((_, team) => (
      <Sprite name={`BtnTeam${team + 1}`} path={piece.tab.pill} width={92} height={48} add={<Button />}>
        <Text size="small" bold={true} />
      </Sprite>
    ))}
  </Row>
));
