/*
 * Shows who is on a winning streak, one record at a time, for two seconds each. An announcement
 * event hands its record to the view, which fills in the head, name and count and then calls the
 * inherited pop-up with a callback. That callback fetches the next record and shows it in the same
 * way, so one event can start a chain that ends when no record is left.
 */
import { color, space } from '#art/theme';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { Box, Column, type Label, prefab, Row, Sprite } from '#engine';
import { narrowName, oneLine, Text, Title } from '#ui/kit/look';
import { FighterHead, type SlgSpeedPlayerHead } from '../controls/SlgSpeedPlayerHead';
import { hudArt } from '../hud/art';
import { GREEN, RED } from '../hud/look';
import { isOwnSide } from '../match/ownSide';
import type { KillRecord } from './LeagueAnnouncements';
import { Pop } from './Pop';

const SECONDS = 2;

/** Runs of victories, one after the other. The own side is green. */
export class SlgKillPopScripts extends Pop {
  head!: SlgSpeedPlayerHead;
  nickname!: Label;
  killCount!: Label;

  protected override onLoad(): void {
    super.onLoad();
    this.listen(dal.league.announcements.evtPopMessageKillContinue, this.showView);
  }

  private showView({ attack, defensive, winId, num }: KillRecord): void {
    const winner = winId === attack?.playerId ? attack : defensive;
    this.head.setPlayerHeadData(winner);
    this.nickname.text = winner?.name ?? '';
    // With no winner the league falls back to 0 and the name to an empty text, so the view still
    // fills in without failing.
    this.nickname.color = isOwnSide(winner?.leagueId ?? 0) ? GREEN : RED;
    this.killCount.text = LocaleFormat('slg.kill.streak', num);
    // The next record is fetched only when this one's time is up.
    this.popUp(SECONDS, () => {
      const next = dal.league.announcements.getPopMessagekillContinueData();
      if (next) this.showView(next);
    });
  }
}

export const slgKillPop = prefab(SlgKillPopScripts, f => (
  <Box width={0} height={0}>
    <Row name="StreakPop" bindNode={f.content} gap={space.tight} active={false}>
      <Sprite picture={hudArt.band(color.goldLight)} width={360} height={72} floating={true} />
      <FighterHead bind={f.head} size={80} />
      <Column width={130} gap={0}>
        <Text name="Winner" bind={f.nickname} size="small" bold={true} {...narrowName} />
        <Title bind={f.killCount} tone="cinnabar" height={40} {...oneLine} />
      </Column>
    </Row>
  </Box>
));
