import { UIRoot } from '#core/UIRoot';
import type { Battle } from '../Battle';
import type { ResultData } from './BattleScene';

/** What the player sees of one battle: its scene, and then its result. */
export class BattleScreen {
  constructor(
    private readonly model: Battle,
    private readonly onSceneUp: (() => void) | undefined,
  ) {}

  get isOpen(): boolean {
    return this.model.scene.isOpen;
  }

  /** False when the scene has not opened. */
  async open(): Promise<boolean> {
    const { scene, mask, evtBattleEnterGame } = this.model;
    const root = UIRoot.instance;
    const isNew = !scene.isOpen && (await scene.open());
    // The game has been restarted meanwhile.
    if (!root.isValid) return true;
    mask.lift();
    if (isNew) {
      this.onSceneUp?.();
      evtBattleEnterGame.trigger();
    }
    return isNew || scene.isOpen;
  }

  async openResult(data: ResultData, isAlone: boolean): Promise<boolean> {
    const root = UIRoot.instance;
    const { scene, mask } = this.model;
    if (isAlone) mask.show();
    const isOpen = await scene.openResult(data, isAlone);
    // The game has been restarted meanwhile.
    if (!root.isValid) return true;
    if (isAlone) mask.lift();
    return isOpen;
  }
}
