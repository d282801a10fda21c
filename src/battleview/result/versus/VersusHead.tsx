import { glyphPicture } from '#art/glyphPicture';
import { space } from '#art/theme';
import { I18nSprite, type i18nSprite } from '#core/assets/i18nSprite';
import { PathConfig } from '#core/PathConfig';
import { Box, Column, Component, type Label, Nested, prefab, Row, Sprite } from '#engine';
import type { FightUnitInfo } from '#protocol/fight';
import { Text, Title } from '#ui/kit/look';
import { type PlayerHead, playerHead } from '#ui/people/PlayerHead';
import { shownName } from '#ui/people/shownName';
import { PANEL_WIDTH } from '../panels/ResultPanel';
import type { ShownResult } from '../ShownResult';

const GAIN = 0x80ff79;
const LOSS = 0xff5e66;

export interface Contender {
  readonly unit: FightUnitInfo;
  /** Left out while nobody has won. */
  readonly hasWon?: boolean;
  /** By how much the player's points change, where there are any. */
  readonly points?: string;
}

export const badgeOf = (hasWon: boolean): string => (hasWon ? PathConfig.Img_Win : PathConfig.Img_Defeat);

/** The player, then the opponent. */
export function unitsOf({ resultMsg, isSelfDefend }: ShownResult): readonly FightUnitInfo[] {
  return isSelfDefend ? resultMsg.unitInfos.toReversed() : resultMsg.unitInfos;
}

/** The waves that the player has won, then those lost. */
export function scoreOf(result: ShownResult): readonly [won: number, lost: number] {
  const won = result.results.filter(wave => result.hasWon(wave)).length;
  return [won, result.results.length - won];
}

/** In a result, the robot of a mode may also have no id at all. */
const nameOf = ({ unitId, name }: FightUnitInfo) => shownName({ playerId: unitId || -1, name });

class BattleResultView extends Component {
  playerHead!: PlayerHead;
  playerName!: Label;
  score!: Label;
  winStateSP!: i18nSprite;

  updateView({ unit, hasWon, points = '' }: Contender): void {
    this.playerHead.updateView({ ...unit, playerId: unit.unitId });
    this.playerName.text = nameOf(unit);
    this.winStateSP.node.active = hasWon !== undefined;
    this.winStateSP.pathKey = badgeOf(hasWon === true);
    this.score.node.active = points !== '';
    this.score.text = points;
    this.score.color = hasWon ? GAIN : LOSS;
  }
}

const resultView = prefab(BattleResultView, f => (
  <Column width={190} align="center">
    <Box width={96} height={96}>
      <Nested of={playerHead} bind={f.playerHead} />
      <I18nSprite name="Badge" bind={f.winStateSP} height={48} left={-26} top={-4} />
    </Box>
    <Text
      bind={f.playerName}
      tone="white"
      bold={true}
      wrap={false}
      overflow="shrink"
      align="center"
      width={190}
      height={32}
    />
    <Text bind={f.score} size="heading" bold={true} />
  </Column>
));

/** Two players face to face, the own one at the left. */
export class VersusHead extends Component {
  leftUser!: BattleResultView;
  rightUser!: BattleResultView;
  pointLabel!: Label;

  updateView(own: Contender, opponent: Contender, score: string): void {
    this.leftUser.updateView(own);
    this.rightUser.updateView(opponent);
    this.pointLabel.text = score;
  }
}

export const versusHead = prefab(VersusHead, f => (
  <Row width={PANEL_WIDTH} justify="between" align="start">
    <Nested name="Own" of={resultView} bind={f.leftUser} />
    <Column align="center" gap={space.tight / 2}>
      <Sprite picture={glyphPicture('crossedSwords')} width={44} height={44} />
      <Title name="Score" bind={f.pointLabel} tone="light" fontSize={44} wrap={false} />
      <Text text="#battle_result_score" size="tiny" tone="white" />
    </Column>
    <Nested name="Opponent" of={resultView} bind={f.rightUser} />
  </Row>
));
