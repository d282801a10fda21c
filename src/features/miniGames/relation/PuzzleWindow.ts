import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import type { Label, Node } from '#engine';
import { ENoviceStepType } from '#enums';
import { getGuideStepTypeByList, miniGameStepList } from '#ui/guide/GuideUtils';
import { MiniGameWindow } from '../visit/MiniGameWindow';
import type { HeadTray } from './board/HeadTray';
import type { RelationBoard } from './board/RelationBoard';

/** What the windows of both relation puzzles share. Who leaves an unsolved one has lost it. */
export abstract class PuzzleWindow extends MiniGameWindow {
  title!: Label;
  closeNode!: Node;
  board!: RelationBoard;
  tray!: HeadTray;

  protected override onLoad(): void {
    super.onLoad();
    this.title.text = Locale('buzhen_game_58') + this.stageId;
    this.board.showCaption(this.stageId);
    this.closeNode.active = getGuideStepTypeByList(miniGameStepList) === ENoviceStepType.NONE;
  }

  override onClick_BtnClose(): void {
    this.finish(false);
  }

  protected finish(isWin: boolean): void {
    this.tray.stop();
    dal.miniGameDogHead.endGame(isWin);
  }
}
