import { color, space } from '#art/theme';
import { dal } from '#core/dal';
import { Box, type Label, prefab, Row, Sprite } from '#engine';
import { narrowName, Text, Title } from '#ui/kit/look';
import { FighterHead, type SlgSpeedPlayerHead } from '../controls/SlgSpeedPlayerHead';
import { hudArt } from '../hud/art';
import { GREEN, RED } from '../hud/look';
import type { KillRecord } from './LeagueAnnouncements';
import { Pop } from './Pop';

const SECONDS = 2;

/** Who has beaten whom. The attacker is green, whoever won. */
export class PopKillMessage extends Pop {
  winnerHead!: SlgSpeedPlayerHead;
  winnerName!: Label;
  loserHead!: SlgSpeedPlayerHead;
  loserName!: Label;

  protected override onLoad(): void {
    super.onLoad();
    this.listen(dal.league.announcements.evtPopMessageKill, this.showView);
  }

  private showView({ attack, defensive, winId }: KillRecord): void {
    const hasAttackerWon = winId === attack?.playerId;
    const [winner, loser] = hasAttackerWon ? [attack, defensive] : [defensive, attack];
    this.winnerHead.setPlayerHeadData(winner);
    this.winnerName.text = winner?.name ?? '';
    this.winnerName.color = hasAttackerWon ? GREEN : RED;
    this.loserHead.setPlayerHeadData(loser);
    this.loserName.text = loser?.name ?? '';
    this.loserName.color = hasAttackerWon ? RED : GREEN;
    this.popUp(SECONDS);
  }
}

const name = { size: 'small', bold: true, width: 116, ...narrowName } as const;

export const popKillMessage = prefab(PopKillMessage, f => (
  <Box width={0} height={0}>
    <Row name="KillPop" bindNode={f.content} gap={space.tight} active={false}>
      <Sprite picture={hudArt.band(color.paper)} width={680} height={52} floating={true} />
      <Text name="Winner" bind={f.winnerName} {...name} align="right" />
      <FighterHead bind={f.winnerHead} size={60} />
      <Title text="#slg.kill.beat" size="heading" tone="cinnabar" />
      <FighterHead bind={f.loserHead} size={60} grayscale={true} />
      <Text name="Loser" bind={f.loserName} {...name} />
    </Row>
  </Box>
));
