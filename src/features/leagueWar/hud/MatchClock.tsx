import { glyphPicture } from '#art/glyphPicture';
import { color, space } from '#art/theme';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { timestampMs } from '#core/time/serverTime';
import { inMilliseconds, SECOND } from '#core/time/units';
import { Box, Column, type Label, type Node, prefab, Row, Sprite, tween } from '#engine';
import { EBattleModel } from '#enums';
import { Text, Title } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { modeSign } from './art';
import { Countdown, clockText } from './Countdown';
import { Glass } from './look';

/** Seconds before a mode begins, from which its banner counts along. */
const BANNER_FROM = 5;
const POP_IN = 0.5;

/** The time until the match begins, and then its mode and how long that lasts. */
export class MatchClock extends UIBasePanel {
  noStartPart!: Node;
  startCountTime!: Label;
  modelPart!: Node;
  modelIcon!: Sprite;
  modelLabel!: Label;
  modelCutDown!: Label;
  private readonly _countdown = new Countdown(this);

  get hasBegun(): boolean {
    return this.modelPart.active;
  }

  protected override onLoad(): void {
    super.onLoad();
    this.listen(dal.league.evtModelTimeUpdate, this.refresh);
    this.listen(dal.league.evtLeagueInfoUpdte, this.refresh);
  }

  /** By now the banner listens. */
  protected override start(): void {
    this.refresh();
  }

  private refresh(): void {
    const { battlefield } = dal.league;
    if (!battlefield || battlefield.endTime <= 0) return;
    if (battlefield.startGameTime > 0) this.showWaiting();
    this.count(this.startCountTime, battlefield.startGameTime, EBattleModel.SAFE, () => {
      this.showMode(battlefield.currentModel);
      dal.league.evtModelStateCountBeginEvent.trigger();
    });
  }

  private showWaiting(): void {
    this.modelPart.active = false;
    this.noStartPart.active = true;
    tween(this.noStartPart).to(POP_IN, { scale: 1 }, 'backOut').start();
  }

  private showMode(mode: EBattleModel): void {
    const isSafe = mode === EBattleModel.SAFE;
    this.noStartPart.active = false;
    this.modelPart.active = true;
    this.modelIcon.picture = modeSign(mode);
    this.modelLabel.text = Locale(isSafe ? 'slg.safe.countdown' : 'slg.battle.countdown');
    if (!isSafe) dal.league.evtModelStateSafeEndEvent.trigger();
    this.count(this.modelCutDown, inMilliseconds(dal.league.countdown), isSafe ? EBattleModel.FIGHT : undefined);
  }

  /** The second that is running is not counted. */
  private count(label: Label, time: number, next: EBattleModel | undefined, onEnd?: () => void): void {
    const show = (left: number) => {
      label.text = clockText(left);
      if (next && left === BANNER_FROM) {
        dal.league.evtModelStateCountDownEvent.trigger({ model: next, countTime: BANNER_FROM + 1 });
      }
    };
    this._countdown.until(timestampMs() + time - SECOND, show, () => {
      label.text = '';
      onEnd?.();
    });
  }
}

const plate = { width: 236, height: 68, gap: space.small, padding: [0, 10, 0, 18] } as const;

export const matchClock = prefab(MatchClock, f => (
  <Box width={plate.width} height={plate.height}>
    <Row name="Waiting" bindNode={f.noStartPart} {...plate} scale={0} active={false} add={<Glass round={34} />}>
      <Sprite picture={glyphPicture('hourglass')} width={48} height={48} />
      <Column gap={0} align="start">
        <Text text="#slg.start.countdown" size="small" tone="white" />
        <Title bind={f.startCountTime} size="heading" color={color.goldLight} height={32} wrap={false} />
      </Column>
    </Row>
    <Row name="Mode" bindNode={f.modelPart} {...plate} active={false} add={<Glass round={34} />}>
      <Sprite bind={f.modelIcon} width={48} height={48} />
      <Column gap={0} align="start">
        <Text bind={f.modelLabel} size="small" tone="white" />
        <Title bind={f.modelCutDown} size="heading" color={color.goldLight} height={32} wrap={false} />
      </Column>
    </Row>
  </Box>
));
