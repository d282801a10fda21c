import { CompBase } from '#core/CompBase';
import { Configure } from '#core/settings/Configure';
import { EPlatform } from '#core/settings/EPlatform';
import { UIRoot } from '#core/UIRoot';
import { readTemplates } from './readTemplates';
import { byFile, TableSet } from './TableSet';
import { DesTpl, LangTpl } from './tables/text';

/** A component of the hub that has the tables as its own members. */
const WithTables = class extends CompBase {
  constructor() {
    super();
    Object.assign(this, new TableSet());
  }
} as new () => CompBase as new () => CompBase & TableSet;

/** Reads all files of the configuration in one batch and has a member for each of them. */
export class Tploader extends WithTables {
  readonly uiLang = new LangTpl();
  readonly desTpl = new DesTpl();

  private readonly _templates = byFile(this);
  private _loadError: Error | undefined;

  /** Why the last load failed: some or all tables answer like empty ones. `loadTemplates` may be called again. */
  get loadError(): Error | undefined {
    return this._loadError;
  }

  /** Ends when the hub has been told, also after a failure. */
  async loadTemplates(): Promise<void> {
    // In a page the login screen itself shows how far the start is.
    const showsLoading = Configure.platform !== EPlatform.BROWSER && !Configure.autoLogin;
    if (showsLoading) UIRoot.instance.onLoadingStart();
    this._loadError = undefined;
    try {
      await readTemplates(this._templates);
    } catch (error) {
      console.error('loadTemplate error:', error);
      this._loadError = error as Error;
    }
    if (showsLoading) UIRoot.instance.onLoadingFinish();
    this.dal.tplLoadSuccess();
  }
}
