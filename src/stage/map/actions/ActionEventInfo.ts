import { dal } from '#core/dal';

/** The display name of a line of talk. */
export const CHAT_ACTION = '窗口对话';
/** Stands for the player where an action names who speaks or walks. */
export const THE_PLAYER = '0';

/** One action of a map event, read from its text: "name(argument,argument)". */
export class ActionEventInfo {
  /** As the text has it; empty for a text that is no action. */
  readonly actionCNname: string;
  /** What the game calls it; empty where the table "scriptFunc" does not know the display name. */
  readonly actionName: string;
  /** Untrimmed; empty ones keep their place. */
  readonly args: readonly string[];

  constructor(readonly event: string) {
    const open = event.indexOf('(');
    const close = event.lastIndexOf(')');
    this.actionCNname = open < 0 ? '' : event.slice(0, open);
    this.args = open >= 0 && close > open + 1 ? event.slice(open + 1, close).split(',') : [];
    this.actionName = this.config.funcName() ?? '';
    if (this.actionCNname && !this.actionName) console.warn('找不到配置表', this.actionCNname);
  }

  get config() {
    return dal.tploader.scriptFuncTpl.getScriptFuncConfigTpl(this.actionCNname);
  }
}
