import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Alert } from '#ui/kit/alert';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { findLevel } from './levelFile';

/** What the windows of all games share. A round ends with `dal.miniGameDogHead.endGame`. */
export abstract class MiniGameWindow extends UIBaseWindow {
  protected get stageId(): number {
    return dal.miniGameDogHead.stageId;
  }

  override onClick_BtnClose(): void {
    dal.miniGameDogHead.abandonGame();
  }

  override handleCancelCall(): void {
    dal.miniGameDogHead.abandonGame();
  }

  /** Gives nothing if the window has closed meanwhile, or the level is missing: that is told, and ends the visit. */
  protected async loadLevel<Level>(bundle: string, path: string): Promise<Level | undefined> {
    const level = await findLevel<Level>(bundle, path);
    if (!this.isValid) return undefined;
    if (level) return level;
    Alert.show(Locale('common.loadFail'));
    dal.miniGameDogHead.abandonGame();
    return undefined;
  }
}
