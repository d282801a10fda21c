/*
 * Halts the game when it loads and lets it go on when it closes, with three ways out: leave the
 * battle, start it again, or continue. In preview mode it also loads a workbench, which supplies
 * the function that starts the next preview fight.
 */
import { space } from '#art/theme';
import { dal } from '#core/dal';
import { UIRoot } from '#core/UIRoot';
import { Column, engine, type Node, prefab, Row } from '#engine';
import { DangerButton, Popup, PrimaryButton, SecondaryButton } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';
import { halt } from './halt';

/** The whole game stands still while it is open. For designers it holds the workbench. */
export class BattlePauseWindow extends UIBaseWindow {
  previewHolder!: Node;
  private _startBattlePreview: (() => boolean) | undefined;

  onClick_BtnExit(): void {
    const { battle } = dal;
    this.leave();
    if (battle.switches.isBattlePreviewMode) WindowKit.instance.restart();
    else battle.closeBattle(undefined, true);
  }

  onClick_BtnReset(): void {
    const { battle } = dal;
    // In preview mode the start may be refused, or its script may not have loaded yet; both give a
    // falsy result, and the window stays open.
    if (!battle.switches.isBattlePreviewMode) battle.restartBattle();
    else if (!this._startBattlePreview?.()) return;
    this.leave();
  }

  onClick_BtnContinue(): void {
    this.leave();
  }

  override onClose(): void {
    halt(false);
  }

  protected override onLoad(): void {
    super.onLoad();
    UIRoot.instance.resetScreen();
    halt(true);
    if (dal.battle.switches.isBattlePreviewMode) this.addWorkbench();
  }

  /** No player ever loads its scripts. */
  private async addWorkbench(): Promise<void> {
    const scripts = import('../preview/BattlePausePreview');
    const { pausePreview, startBattlePreview } = await engine.pending.track('workbench', scripts);
    // The window may have been closed during the load, and its nodes must not be touched then.
    if (!this.isValid) return;
    const preview = pausePreview.make();
    this._startBattlePreview = startBattlePreview;
    this.previewHolder.active = true;
    this.previewHolder.addChild(preview.node);
    preview.init(this.node);
  }
}

const BUTTON_WIDTH = 168;

/**
 * No button is given a handler here; each name matches an onClick_ method of the class, so a
 * rename has to touch both.
 */
export default prefab(BattlePauseWindow, f => (
  <Popup title="#battle.pause" modal={true} width={624}>
    <Column bindNode={f.previewHolder} active={false} />
    <Row gap={space.tight} justify="center">
      <DangerButton name="BtnExit" text="#fight_game_19" width={BUTTON_WIDTH} />
      <SecondaryButton name="BtnReset" text="#fight_game_18" width={BUTTON_WIDTH} />
      <PrimaryButton name="BtnContinue" text="#fight_game_20" width={BUTTON_WIDTH} />
    </Row>
  </Popup>
));
