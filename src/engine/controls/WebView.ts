import { engine } from '../current';
import type { WebPage } from '../platform/Platform';
import { Component } from '../scene/Component';

/** Shows a web page over its node, above everything that the game draws. */
export class WebView extends Component {
  static override readonly single = true;

  private _url = '';
  private _page: WebPage | undefined;

  get url(): string {
    return this._url;
  }
  set url(value: string) {
    if (this._url === value) return;
    this._url = value;
    if (this.isOnStage) this.open();
  }

  protected override onEnable(): void {
    this.open();
  }

  protected override onDisable(): void {
    this.close();
  }

  private open(): void {
    this.close();
    engine.onceLaidOut(() => this.lay());
  }

  /** Lays the page over the game as soon as the screen shows what is around it: a new window may wait for its pictures. */
  private lay(): void {
    if (!this.isOnStage || !this._url || this._page) return;
    if (engine.standstill.isStill) engine.onceLaidOut(() => this.lay());
    else this._page = engine.platform.openPage(this._url, () => this.node.worldBox);
  }

  private close(): void {
    this._page?.close();
    this._page = undefined;
  }
}
