import { css } from '#art/svg';
import { space, textSize } from '#art/theme';
import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { SECOND } from '#core/time/units';
import { Column, type Label, Nested, prefab, RichText, Row, Sprite } from '#engine';
import { LeagueHegemonyStageStatusType as Status } from '#enums';
import { type ResourceSmallIcon, SmallIcon } from '#ui/items/counters';
import { Alert } from '#ui/kit/alert';
import { Inset, Popup, PrimaryButton, Text, Title } from '#ui/kit/look';
import { type ToggelComp, toggelComp } from '#ui/kit/tab';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { statusSign } from '../hud/art';
import { Countdown, clockText } from '../hud/Countdown';
import { GREEN } from '../hud/look';
import { unaskedMoves } from './fastMoves';

const LACKING = 0xee0000;
const HELD = 0x495379;

/** Asks before a march is hastened for a price. It closes when the army is about to arrive anyway. */
export class AddSpeedConfirmTips extends UIBaseWindow {
  time!: Label;
  coin!: ResourceSmallIcon;
  price!: RichText;
  toggle!: ToggelComp;
  private _isEnough = false;
  private readonly _countdown = new Countdown(this);

  protected override onLoad(): void {
    super.onLoad();
    this.toggle.setState(Locale('common_game_2'), false, () => unaskedMoves.set(this.toggle.selectedState));
    this.showPrice();
  }

  protected override start(): void {
    const endTime = dal.league.selfBattleLeagueData?.selfMovePathData.endTime ?? 0;
    this._countdown.until(
      endTime - SECOND,
      seconds => (this.time.text = clockText(seconds)),
      () => {
        this.time.text = clockText(0);
        this.leave();
      },
    );
  }

  onClick_BtnSure(): void {
    const canSpeed = this._countdown.seconds > 0;
    if (canSpeed) dal.league.move.onApplyLeagueHegemonyStageFastMovingRequest();
    else Alert.show(Locale('slg.had.arrive'));
    if (this._isEnough || !canSpeed) this.leave();
  }

  private showPrice(): void {
    const [cost] = elements(dal.tploader.leagueHegeStageTpl.getTpl(), 'moveItem');
    const held = dal.general.getResourceAmountByType(cost.type());
    this._isEnough = cost.num() <= held;
    this.coin.showView(cost.type(), cost.id());
    this.price.text = `<color=${css(this._isEnough ? GREEN : LACKING)}>${cost.num()}</color>/${held}`;
  }
}

export default prefab(AddSpeedConfirmTips, f => (
  <Popup title="#slg.btn.addSpeedmoving" gap={space.small}>
    <Inset>
      <Row gap={space.medium} justify="center">
        <Sprite picture={statusSign(Status.MOVING)} width={84} height={84} />
        <Column align="start">
          <Text text="#slg.speed.left" size="small" tone="soft" />
          <Title name="Time" bind={f.time} tone="jade" wrap={false} />
        </Column>
      </Row>
    </Inset>
    <Text text="#slg.speed.ask" align="center" />
    <Row gap={space.tight} justify="center">
      <SmallIcon bind={f.coin} size={36} />
      <RichText name="Price" bind={f.price} fontSize={textSize.body} color={HELD} bold={true} wrap={false} />
    </Row>
    <PrimaryButton name="BtnSure" text="#slg.speed.sure" />
    <Row justify="center">
      <Nested of={toggelComp} bind={f.toggle} />
    </Row>
  </Popup>
));
