import { space } from '#art/theme';
import { I18nSprite, type i18nSprite } from '#core/assets/i18nSprite';
import { LocaleFormat } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Column, Component, Grid, type Label, type Node, prefab, type Ref, Row } from '#engine';
import type { FightResultMsg } from '#protocol/fight';
import { Text, Title } from '#ui/kit/look';
import { CELL_SIZE, FighterCell, fighterCell, type ShownFighter } from '../FighterCell';
import { PANEL_WIDTH, Patch } from '../panels/ResultPanel';
import type { ShownResult } from '../ShownResult';
import { isFighter, type Sides, sidesOf } from '../sides';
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

/** Both teams of a round, and who has won it. */
export class BattleResultRoundRoleInfoItem extends Component {
  roundText!: Label;
  leftFlag!: i18nSprite;
  rightFlag!: i18nSprite;
  leftRoleLayout!: Node;
  rightRoleLayout!: Node;
  /** In place of a team that has nobody. */
  leftNobody!: Node;
  rightNobody!: Node;

  updateView({ title, isWin, own, enemy, mvps = [] }: Round): void {
    const draw = (node: Node, fighter: ShownFighter) =>
      node.getComponent(FighterCell)!.updateView(fighter, mvps.includes(fighter));
    this.roundText.text = title;
    this.leftFlag.pathKey = badgeOf(isWin);
    this.rightFlag.pathKey = badgeOf(!isWin);
    UpdateLayoutItemList(this.leftRoleLayout, fighterCell, own, draw);
    UpdateLayoutItemList(this.rightRoleLayout, fighterCell, enemy, draw);
    this.leftNobody.active = own.length === 0;
    this.rightNobody.active = enemy.length === 0;
  }
}

const COLUMNS = 3;
const GAP = 4;

type TeamProps = { name: string; bindNode: Ref<Node>; bindNobody: Ref<Node> };

const Team = ({ name, bindNode, bindNobody }: TeamProps) => (
  <Column width={COLUMNS * (CELL_SIZE + GAP) - GAP}>
    <Grid name={name} bindNode={bindNode} columns={COLUMNS} gap={GAP} />
    <Text bindNode={bindNobody} text="#result.nobody" size="small" tone="white" align="center" />
  </Column>
);

const roundItem = prefab(BattleResultRoundRoleInfoItem, f => (
  <Row name="Round" width={PANEL_WIDTH} justify="between" padding={10} add={<Patch />}>
    <Team name="OwnTeam" bindNode={f.leftRoleLayout} bindNobody={f.leftNobody} />
    <Column gap={space.tight} align="center">
      <Title bind={f.roundText} size="body" tone="light" wrap={false} />
      <Row gap={space.tight}>
        <I18nSprite bind={f.leftFlag} height={44} />
        <I18nSprite bind={f.rightFlag} height={44} />
      </Row>
    </Column>
    <Team name="EnemyTeam" bindNode={f.rightRoleLayout} bindNobody={f.rightNobody} />
  </Row>
));

/** Gives a column one row for each round. */
export function showRounds(column: Node, rounds: readonly Round[]): void {
  UpdateLayoutItemList(column, roundItem, rounds, (node, round) =>
    node.getComponent(BattleResultRoundRoleInfoItem)!.updateView(round),
  );
}
