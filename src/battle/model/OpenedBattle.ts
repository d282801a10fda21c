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

  /** The open battle began with the line-up window. */
  protected hasLineUp = false;
  private _onSceneUp: (() => void) | undefined;

  override onInit(): void {
    super.onInit();
    this.evtBattleEnterGame.attach(() => this._onSceneUp?.(), this);
  }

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
    this.hasLineUp = !noFormation;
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
    if (setUp === this.battleCreateInfo && this.fightMsgList.length === 0) this.dropBattle();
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

  /** The server waits for the end of a fight that is computed here. */
  private get isUndecided(): boolean {
    const wave = this.nowFightMsg;
    return (
      wave !== undefined && !this.battleCreateInfo?.isReplay && this.getTypeFightMsgList(wave.fightType).length === 0
    );
  }
}
