import { dal } from '#core/dal';
import { awaitedBy } from '#core/opening/towerFunctions';
import { Component } from '#engine';
import { EFunctionOpenType } from '#enums';
import { isFunctionOpen } from '#ui/kit/nav';
import { WindowKit } from '#ui/kit/WindowKit';
import { presentFunctions } from './presented';

/** Presents what the campaign has opened, as soon as the player is back on the main screen. */
export class StageOpenings extends Component {
  /** What opened up to this stage is no news. Unknown until the server has told the player's progress. */
  private _seenStage: number | undefined;

  protected override onLoad(): void {
    dal.fight.evtCurrentMapDataUpdate.attach(this.checkSoon, this);
    WindowKit.instance.evtWindowChange.attach(this.checkSoon, this);
    dal.mq.evtEmpty.attach(this.checkSoon, this);
    if (dal.fight.currentMapStageData) this._seenStage = dal.fight.stageId;
  }

  protected override onEnable(): void {
    this.checkSoon();
  }

  /** One window often closes for the next one to open. */
  private checkSoon(): void {
    if (!dal.fight.currentMapStageData) return;
    this._seenStage ??= dal.fight.stageId;
    if (dal.fight.stageId > this._seenStage) this.after(0, this.check);
  }

  private check(): void {
    if (!this.node.activeInHierarchy || WindowKit.instance.hasOpenWindow || !dal.mq.empty()) return;
    const from = this._seenStage ?? 0;
    const to = dal.fight.stageId;
    this._seenStage = Math.max(from, to);
    const rows = dal.tploader.functionOpenTpl.getFunctionOpenTplList().filter(row => !row.hide());
    const reached = rows.filter(row =>
      awaitedBy(row, EFunctionOpenType.TYPE1).some(stage => stage > from && stage <= to),
    );
    presentFunctions(reached.filter(row => isFunctionOpen(row.id())));
  }
}
