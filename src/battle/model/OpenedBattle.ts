import { Event } from '#core/Event';
import { SoundKit } from '#core/sound/SoundKit';
import { UIRoot } from '#core/UIRoot';
import { engine } from '#engine';
import { EFightType, EWindowType } from '#enums';
import { WindowKit } from '#ui/kit/WindowKit';
import { fightTypeOf } from '../fightTypes';
import { BattleCreateInfo } from '../setup/BattleCreateInfo';
import { DecidedBattle } from './DecidedBattle';

/** What a battle opens on its way, besides the scene. */
const OWN_WINDOWS = [
  EWindowType.BATTLE_RESULT,
  EWindowType.BATTLE_DAMAGE_INFO,
  EWindowType.HONOR_HOUSE_FIGHT_RESULT,
  EWindowType.BATTLE_PAUSE,
  EWindowType.FORMATION_RESTRAIN,
  EWindowType.FORMATION_ADDTION,
  EWindowType.FORMATION,
];

function showEverything(): void {
  WindowKit.instance.ShowAll();
  WindowKit.instance.showMenuFrameAndMapContent(true);
}

/** How a battle opens and closes. */
export abstract class OpenedBattle extends DecidedBattle {
  /** The battle is being closed. */
  readonly evtBattleFinish = new Event(this);
  /** The fight that was asked for will not come: it was refused, the line was lost, or its scene has not opened. */
  readonly evtBattleCalledOff = new Event(this);

  /** The line-up window of the open battle is still there. */
  private _hasLineUp = false;
  private _onSceneUp: (() => void) | undefined;

  /**
   * Makes the set-up, has `configure` fill it and opens the line-up, from which the challenge leaves. With
   * `noFormation` the caller goes on by itself. A battle that is still open is closed, and its mode is not refreshed.
   */
  openBattle(
    fightType: EFightType,
    configure: (setUp: BattleCreateInfo) => void,
    noFormation = false,
    isReplay = false,
    onSceneUp?: () => void,
    onLineUpOpen?: () => void,
  ): void {
    this.abandonBattle();
    this.removeTypeFightMsgList(fightType);
    const setUp = new BattleCreateInfo(fightType, this.mask, isReplay);
    this.battleCreateInfo = setUp;
    this._hasLineUp = !noFormation;
    this._onSceneUp = onSceneUp;
    configure(setUp);
    if (!noFormation) WindowKit.instance.OpenWindow(EWindowType.FORMATION, undefined, onLineUpOpen);
  }

  /** Something else takes the open battle's place: it is closed, and its mode is not refreshed. */
  abandonBattle(): void {
    if (this.battleCreateInfo) this.closeBattle(undefined, this.isUndecided, () => {});
  }

  /** The line-up window of this set-up has closed. Unless a fight has come of it, no battle is open any more. */
  leaveLineUp(setUp: BattleCreateInfo | undefined): void {
    if (setUp !== this.battleCreateInfo) return;
    this._hasLineUp = false;
    if (this.fightMsgList.length === 0) this.dropBattle();
  }

  /** Opens the scene for the wave that was started, unless it is open. */
  async showScene(): Promise<void> {
    const { battleLogic } = this;
    const root = UIRoot.instance;
    const isOpened = !this.scene.isOpen && (await this.scene.open());
    if (!root.isValid) return;
    this.mask.lift();
    if (isOpened) {
      this._onSceneUp?.();
      this.evtBattleEnterGame.trigger();
    } else if (!this.scene.isOpen && this.battleLogic === battleLogic) {
      this.giveUpUnseenWave();
    }
  }

  /** `afterClose` takes the place of the mode's refresh. Either may open the next battle. */
  closeBattle(
    fightType = this.battleCreateInfo?.fightType ?? EFightType.NODE,
    sendQuit = false,
    afterClose?: () => void,
  ): void {
    const setUp = this.battleCreateInfo;
    const { leave = showEverything, refresh } = fightTypeOf(fightType);
    this.closeOtherSound();
    this.stopWave();
    this.evtBattleFinish.trigger();
    if (sendQuit) this.sendQuitBattleRequest();

    engine.paused = false;
    UIRoot.instance.enableClickFlower(true);
    if (setUp?.saveLastMusicSound) SoundKit.instance?.playBGM(setUp.saveLastMusicSound);
    this.closeScene();
    for (const type of OWN_WINDOWS) WindowKit.instance.CloseWindow(type);
    leave();

    this.dropBattle();
    if (afterClose) afterClose();
    else refresh?.(setUp);
  }

  /** No fight will come. From a line-up the player may try again; any other set-up has lost its purpose. */
  protected giveUpWaiting(): void {
    this.mask.lift();
    if (!this._hasLineUp && this.fightMsgList.length === 0) this.dropBattle();
    this.evtBattleCalledOff.trigger();
  }

  /** Its scene has not opened, so nobody would ever answer it. */
  private giveUpUnseenWave(): void {
    if (this.isUndecided) this.sendQuitBattleRequest();
    this.stopWave();
    this.setFightMsgList([]);
    this.giveUpWaiting();
  }

  /** The server waits for the end of a fight that is computed here. */
  private get isUndecided(): boolean {
    const wave = this.nowFightMsg;
    return (
      wave !== undefined && !this.battleCreateInfo?.isReplay && this.getTypeFightMsgList(wave.fightType).length === 0
    );
  }
}
