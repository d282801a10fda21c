import { glyphPicture } from '#art/glyphPicture';
import { piece } from '#art/pieces';
import { space } from '#art/theme';
import type { BattleCreateInfo } from '#battle/setup/BattleCreateInfo';
import { BattleConfig } from '#battle/sim/BattleConfig';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Locale } from '#core/text/Locale';
import { Column, Fill, type Label, type Node, prefab, Row, Sprite, stopTweens, tween } from '#engine';
import { EFightType, EWindowType } from '#enums';
import { Alert } from '#ui/kit/alert';
import { Rapid } from '#ui/kit/button';
import { SpineKit } from '#ui/kit/effect/SpineKit';
import { RoundButton, Title } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { WindowKit } from '#ui/kit/WindowKit';
import { halt } from '../pause/halt';
import type { BattleWindow } from '../scene/BattleWindow';
import { art } from './art';
import { BUTTON_SIZE, ControlButton, SIGN } from './ControlButton';
import { shownButtons } from './shownButtons';
import { checkSkip, isSkipClosed, skipReplay } from './skip';
import { checkSpeedHint, isSecondSpeedDue, isSpeedOpen, savePace, shownSpeedIndex, stepSpeed } from './speed';

const SECOND_SPEED_TOAST = 0.5;
const WHIRL_SECONDS = 1.5;

const autoPicture = (isAuto: boolean) => glyphPicture('crossedSwords', isAuto ? 'cinnabar' : 'ink');

/** Speed, auto, and the ways out of a fight. */
export class BattleBtnPanel extends UIBasePanel {
  speedLabel!: Label;
  btnSpeedSpine!: Node;
  speedLock!: Node;
  skipLock!: Node;
  autoSign!: Sprite;
  autoIcon!: Node;
  /** Holds the buttons that come and go. */
  buttonRow!: Node;
  private _window!: BattleWindow;
  private _setUp: BattleCreateInfo | undefined;
  private readonly _isAlreadyClickList = new Set<string>();

  initView(window: BattleWindow, setUp: BattleCreateInfo): void {
    this._window = window;
    this._setUp = setUp;
    this._isAlreadyClickList.clear();
    const shown = shownButtons(setUp);
    for (const button of this.buttonRow.children) button.active = shown.includes(button.name);
    if (isSecondSpeedDue(setUp)) {
      savePace({ speedIndex: 1 });
      this.after(SECOND_SPEED_TOAST, () => Alert.show(Locale('battle_tips_speed2_autoSet')));
    }
    this.updateView();
  }

  onClick_BtnSpeed(): void {
    if (this._setUp) stepSpeed(this._setUp);
  }

  onClick_BtnAuto(): void {
    savePace({ isAuto: !dal.general.isAuto });
  }

  onClick_BtnSkip(): void {
    const setUp = this._setUp;
    if (setUp?.isReplay) {
      if (this.isFirstTap('BtnSkip')) skipReplay();
    } else if (setUp && checkSkip(setUp, this._window.currentTurnNum) && this.isFirstTap('BtnSkip')) {
      dal.battle.sendSkipBattleRequest();
    }
  }

  onClick_BtnPause(): void {
    WindowKit.instance.OpenWindow(EWindowType.BATTLE_PAUSE);
  }

  onClick_BtnReplay(): void {
    dal.battle.restartBattle();
  }

  onClick_BtnExit(): void {
    dal.battle.closeBattle();
  }

  onClick_BtnBuffBag(): void {
    WindowKit.instance.OpenWindow(EWindowType.EXERCISE_LAND_BUFF_BAG);
  }

  /** The exercise land goes on without the player. Until the server agrees, everything stands still. */
  onClick_BtnBack(): void {
    if (!this.isFirstTap('BtnBack')) return;
    halt(true);
    WindowKit.instance.CloseWindow(EWindowType.EXERCISE_LAND_MAIN);
    dal.exerciseLand.ExerciseLandBattleSwitch(true);
  }

  onClick_BtnWait(): void {
    dal.battle.battleInfo?.sendActionReady();
  }

  onClick_BtnWait2(): void {
    dal.battle.battleInfo?.sendTurnActionReady();
  }

  onClick_BtnWait3(): void {
    dal.battle.battleInfo?.sendTurnEnd();
  }

  protected override onLoad(): void {
    super.onLoad();
    this.listen(dal.general.evtBattleSpeedAutoChanged, this.updateView);
    this.listen(dal.exerciseLand.evtSwitchUpdate, this.leaveLand);
    this.listen(dal.general.evtNoAnswer, this.stayInLand);
  }

  private isFirstTap(button: string): boolean {
    if (this._isAlreadyClickList.has(button)) return false;
    this._isAlreadyClickList.add(button);
    return true;
  }

  private leaveLand(): void {
    if (this._isAlreadyClickList.has('BtnBack')) dal.battle.closeBattle(EFightType.GUILD_FAIRYLAND, true);
  }

  private stayInLand(): void {
    if (this._isAlreadyClickList.delete('BtnBack')) halt(false);
  }

  private updateView(): void {
    if (!this._setUp) return;
    const { isAuto } = dal.general;
    this.speedLabel.text = `×${shownSpeedIndex(this._setUp) + 1}`;
    this.btnSpeedSpine.active = checkSpeedHint(this._setUp);
    this.speedLock.active = !isSpeedOpen(this._setUp);
    this.skipLock.active = isSkipClosed(this._setUp);
    this.autoSign.picture = autoPicture(isAuto);
    this.autoIcon.active = isAuto;
    stopTweens(this.autoIcon);
    if (isAuto) tween(this.autoIcon).by(WHIRL_SECONDS, { angle: -360 }).repeat().start();
  }
}

const LOCK = { path: piece.mark.lock_gold, width: 26, x: 28, y: 28, active: false };
const ROW = { bottom: 22, height: BUTTON_SIZE, gap: space.medium };

export const battleBtnPanel = prefab(BattleBtnPanel, f => (
  <Fill>
    <Row left={space.medium} {...ROW}>
      <RoundButton name="BtnSpeed" text="#battle.speed" add={<Rapid />}>
        <SpineKit
          bindNode={f.btnSpeedSpine}
          path={PathConfig.Spine_JoinSkill_Icon}
          animation="keshifang"
          isLoop={true}
          scale={0.72}
          priority={-1}
          active={false}
        />
        <Title bind={f.speedLabel} tone="cinnabar" fontSize={32} y={7} />
        <Sprite name="SpeedLock" bindNode={f.speedLock} {...LOCK} />
      </RoundButton>
      <RoundButton name="BtnAuto" text="#battle.auto" add={<Rapid />}>
        <Sprite bind={f.autoSign} picture={autoPicture(false)} {...SIGN} />
        <Sprite bindNode={f.autoIcon} picture={art.whirl()} priority={-1} active={false} />
      </RoundButton>
    </Row>
    <Row bindNode={f.buttonRow} right={space.medium} {...ROW}>
      <ControlButton name="BtnPause" sign={art.sign('pause')} text="#battle.pause" active={false} />
      <ControlButton name="BtnReplay" sign={art.sign('replay')} text="#fight_game_16" active={false} />
      <ControlButton name="BtnBuffBag" sign={glyphPicture('bag', 'jade')} text="#battle.buffBag" active={false} />
      <ControlButton name="BtnSkip" sign={art.sign('skip')} text="#battle.skip" active={false}>
        <Sprite name="SkipLock" bindNode={f.skipLock} {...LOCK} />
      </ControlButton>
      <ControlButton name="BtnExit" sign={art.sign('exit')} text="#faction_game_26" active={false} />
      <ControlButton name="BtnBack" sign={art.sign('exit')} text="#battle.back" active={false} />
    </Row>
    <Column right={space.medium} top={120} gap={space.medium} active={BattleConfig.IsWaitSendActionReady}>
      <ControlButton name="BtnWait" sign={art.sign('step')} text="#battle.stepAction" />
      <ControlButton name="BtnWait2" sign={art.sign('step')} text="#battle.stepTurnAction" />
      <ControlButton name="BtnWait3" sign={art.sign('step')} text="#battle.stepTurn" />
    </Column>
  </Fill>
));
