import { space } from '#art/theme';
import { I18nSprite, type i18nSprite } from '#core/assets/i18nSprite';
import { LocaleFormat } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, Column, Component, Grid, type Label, Nested, type Node, prefab, Row } from '#engine';
import type { FightResultMsg } from '#protocol/fight';
import { Text, Title } from '#ui/kit/look';
import { Team, type TeamPhoto } from '#ui/people/TeamPhoto';
import type { Teammate } from '#ui/people/teamHeads';
import { CELL_SIZE, FighterCell, fighterCell, type ShownFighter } from '../FighterCell';
import { PANEL_WIDTH, Patch } from '../panels/ResultPanel';
import type { ShownResult } from '../ShownResult';
import { isFighter, roleIdOf, type Sides, sidesOf } from '../sides';
import { badgeOf } from './VersusHead';

/** One fight between two teams. */
export interface Round extends Sides<ShownFighter> {
  readonly title: string;
  /** For the player. */
  readonly isWin: boolean;
  readonly mvps?: readonly (ShownFighter | undefined)[];
}

export const roundOf = (result: ShownResult, wave: FightResultMsg, index: number) => ({
  title: LocaleFormat('battle_result_round', index + 1),
  isWin: result.hasWon(wave),
  ...sidesOf(wave.hurtInfo.filter(isFighter)),
});

const mateOf = (fighter: ShownFighter): Teammate => {
  const { level, quality, alive } = fighter;
  return { roleId: roleIdOf(fighter), level, quality, hasFallen: !alive };
};

/** More rounds than these leave no room for everybody's head. */
const ROOMY = 2;

/** One side of a round: framed heads, or a photo with the best in front of the others, under a mark. */
class RoundTeam extends Component {
  heads!: Node;
  photoPlace!: Node;
  photo!: TeamPhoto;
  /** In place of a team that has nobody. */
  nobody!: Node;
  mvp!: Node;

  show(fighters: readonly ShownFighter[], isRoomy: boolean, best?: ShownFighter): void {
    this.nobody.active = fighters.length === 0;
    this.heads.active = isRoomy;
    this.photoPlace.active = !isRoomy && fighters.length > 0;
    if (isRoomy) this.showHeads(fighters, best);
    else this.showPhoto(fighters, best);
  }

  private showHeads(fighters: readonly ShownFighter[], best?: ShownFighter): void {
    UpdateLayoutItemList(this.heads, fighterCell, fighters, (node, fighter) =>
      node.getComponent(FighterCell)!.updateView(fighter, fighter === best),
    );
  }

  private showPhoto(fighters: readonly ShownFighter[], best?: ShownFighter): void {
    const team = fighters.map(mateOf);
    this.photo.show(team, best && team[fighters.indexOf(best)]);
    this.mvp.active = best !== undefined;
    this.mvp.x = this.photo.leaderX;
  }
}

const COLUMNS = 3;
const GAP = 4;
const WIDTH = COLUMNS * (CELL_SIZE + GAP) - GAP;

const roundTeam = prefab(RoundTeam, f => (
  <Column width={WIDTH} align="center">
    <Grid bindNode={f.heads} columns={COLUMNS} gap={GAP} />
    <Box bindNode={f.photoPlace} width={WIDTH} height={88}>
      <Team bind={f.photo} height={61} bottom={0} />
      <I18nSprite
        name="Mvp"
        bindNode={f.mvp}
        pathKey="ui/mvp/cqljf_img_jiesuan_mvp"
        height={24}
        top={0}
        active={false}
      />
    </Box>
    <Text bindNode={f.nobody} text="#result.nobody" size="small" tone="white" align="center" />
  </Column>
));

/** Both teams of a round, and who has won it. */
export class BattleResultRoundRoleInfoItem extends Component {
  roundText!: Label;
  leftFlag!: i18nSprite;
  rightFlag!: i18nSprite;
  leftRoleLayout!: RoundTeam;
  rightRoleLayout!: RoundTeam;

  updateView({ title, isWin, own, enemy, mvps = [] }: Round, isRoomy: boolean): void {
    this.roundText.text = title;
    this.leftFlag.pathKey = badgeOf(isWin);
    this.rightFlag.pathKey = badgeOf(!isWin);
    this.leftRoleLayout.show(own, isRoomy, mvps[0]);
    this.rightRoleLayout.show(enemy, isRoomy, mvps[1]);
  }
}

const roundItem = prefab(BattleResultRoundRoleInfoItem, f => (
  <Row name="Round" width={PANEL_WIDTH} justify="between" padding={10} add={<Patch />}>
    <Nested of={roundTeam} name="OwnTeam" bind={f.leftRoleLayout} />
    <Column gap={space.tight} align="center">
      <Title bind={f.roundText} size="body" tone="light" wrap={false} />
      <Row gap={space.tight}>
        <I18nSprite bind={f.leftFlag} height={44} />
        <I18nSprite bind={f.rightFlag} height={44} />
      </Row>
    </Column>
    <Nested of={roundTeam} name="EnemyTeam" bind={f.rightRoleLayout} />
  </Row>
));

/** Gives a column one row for each round. */
export function showRounds(column: Node, rounds: readonly Round[]): void {
  UpdateLayoutItemList(column, roundItem, rounds, (node, round) =>
    node.getComponent(BattleResultRoundRoleInfoItem)!.updateView(round, rounds.length <= ROOMY),
  );
}
