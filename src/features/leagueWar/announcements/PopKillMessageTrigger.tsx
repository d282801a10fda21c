import { color, space } from '#art/theme';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { Box, Column, type Label, prefab, Row, Sprite } from '#engine';
import { oneLine, Text } from '#ui/kit/look';
import { mapArt } from '../art/mapArt';
import { FighterHead, type SlgSpeedPlayerHead } from '../controls/SlgSpeedPlayerHead';
import { Countdown, secondsFromNow } from '../hud/Countdown';
import { Glass } from '../hud/look';
import { formatDuration } from '../match/SlgMapUitls';
import type { ChallengeRecord } from './LeagueAnnouncements';
import { Pop } from './Pop';

const SECONDS = 10;

/** A challenge that the player has given or got: for a second it names the challenger, then it counts. */
export class PopKillMessageTrigger extends Pop {
  leftHead!: SlgSpeedPlayerHead;
  rightHead!: SlgSpeedPlayerHead;
  tip!: Label;
  private readonly _countdown = new Countdown(this);

  protected override onLoad(): void {
    super.onLoad();
    this.listen(dal.league.announcements.evtPopMessageKillTrigger, this.showView);
  }

  private showView({ attack, defensive }: ChallengeRecord): void {
    const challenger = LocaleFormat('slg.who.challenge', attack?.serverId, attack?.name);
    this.leftHead.setPlayerHeadData(attack);
    this.rightHead.setPlayerHeadData(defensive);
    this.popUp(SECONDS);
    this._countdown.until(
      secondsFromNow(SECONDS),
      seconds => (this.tip.text = seconds === SECONDS ? challenger : formatDuration(seconds)),
      () => (this.tip.text = ''),
    );
  }
}

export const popKillMessageTrigger = prefab(PopKillMessageTrigger, f => (
  <Box width={0} height={0}>
    <Column
      name="ChallengePop"
      bindNode={f.content}
      padding={[20, 20, 10, 20]}
      gap={space.tight}
      active={false}
      add={<Glass fill={color.cinnabarDeep} />}
    >
      <Row gap={space.tight}>
        <FighterHead bind={f.leftHead} size={88} />
        <Sprite picture={mapArt.clash()} width={88} height={88} />
        <FighterHead bind={f.rightHead} size={88} />
      </Row>
      <Text bind={f.tip} tone="light" bold={true} align="center" width={276} height={30} {...oneLine} />
    </Column>
  </Box>
));
