import { reportEvent } from '#app/http/reportEvent';
import { boat } from '#art/dress/lists';
import { space } from '#art/theme';
import { dal } from '#core/dal';
import { inMilliseconds } from '#core/time/units';
import { Box, Column, Nested, type Node, prefab, Row, Sprite } from '#engine';
import type { LegendArenaPlayerInfo } from '#protocol/legendArena';
import { ListView } from '#ui/kit/list';
import { Card, Dressed, FullWindow, restOf, Text, TipsCard } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { playerSkip, type SkipSwitch, skipSwitch } from '#ui/kit/widgets/SkipSwitch';
import { TimeLeft, type TimeLeftComp } from '#ui/kit/widgets/TimeLeft';
import { art } from '../art';
import { canPayChallenge, openChallenge, openTickets } from '../fights';
import { ELegendStage } from '../rules';
import { challengeItem, type OnChallenge } from './ArenaLegendChallengeItem';
import { ticketPurse } from './TicketPurse';

const SKIP_FUNCTION = 216;

/** The opponents on offer, the one with the most points first. */
export class ArenaLegendChallengeWindow extends UIBaseWindow {
  seat!: Sprite;
  listView!: ListView<LegendArenaPlayerInfo, OnChallenge>;
  empty!: Node;
  next!: TimeLeftComp;
  skipToggle!: SkipSwitch;

  protected override onLoad(): void {
    super.onLoad();
    const choice = playerSkip('arenaLegend_skipBattle_');
    this.skipToggle.setUp({ choice, functionId: SKIP_FUNCTION, lockedText: 'home_open_tip_2' });
    this.listen(dal.legendArena.evtGetLegendArenaResponse, this.updateView);
    this.updateView();
  }

  private updateView(): void {
    const season = dal.legendArena.legendArenaInfo;
    const opponents = season?.infos.toSorted((a, b) => b.score - a.score) ?? [];
    this.seat.picture = art.seatInLake(dal.legendArena.signUpGrade);
    this.listView.InitWithNum(opponents.length, opponents, playerId => this.challenge(playerId));
    this.empty.active = opponents.length === 0;
    this.seat.node.active = opponents.length > 0;
    this.next.node.active = season?.stage === ELegendStage.SIGN_UP;
    if (season) this.next.until(inMilliseconds(season.endTime));
  }

  private challenge(playerId: number): void {
    if (!canPayChallenge()) {
      openTickets();
      return;
    }
    reportEvent('arena_enter');
    openChallenge({ playerId, skip: this.skipToggle.isOn }, this);
  }
}

export default prefab(ArenaLegendChallengeWindow, f => (
  <FullWindow
    add={<Dressed dress={boat} />}
    title="#arenaLegend_challenge_title"
    background={art.openLake()}
    gap={space.tight}
  >
    <Box height={160}>
      <Sprite bind={f.seat} centerX={0} top={-16} />
    </Box>
    <ListView
      name="Opponents"
      bind={f.listView}
      m_CellGameObject={challengeItem}
      m_Rest={restOf(art.catsSeat)}
      m_Spacing={4}
      grow={1}
    />
    <Card>
      <Row>
        <Nested of={ticketPurse} grow={1} />
        <Nested of={skipSwitch} name="Skip" bind={f.skipToggle} />
      </Row>
    </Card>
    <Column bindNode={f.empty} floating={true} centerX={0} y={20} gap={space.medium} align="center" active={false}>
      <Sprite picture={art.catsSeat()} width={378} height={406} />
      <TipsCard align="center">
        <Text text="#arenaLegend.noOpponents" tone="light" wrap={false} />
        <TimeLeft bind={f.next} wording="start" />
      </TipsCard>
    </Column>
  </FullWindow>
));
