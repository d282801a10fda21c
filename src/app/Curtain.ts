import { Locale } from '#core/text/Locale';
import { LoadingView } from './LoadingView';

function anyLine(): string {
  const lines = Locale('loading.lines').split('\n');
  return lines[Math.floor(Math.random() * lines.length)];
}

/** The loading view before one scene that is made ready, with a line to read. */
export class Curtain {
  /** None while it is up. */
  private _line: string | undefined;

  get isDown(): boolean {
    return this._line !== undefined;
  }

  lower(): void {
    this._line = anyLine();
    LoadingView.Show({ isRandom: true });
    this.move(0);
  }

  /** From 0 to 1. */
  move(share: number): void {
    if (this._line !== undefined) LoadingView.UpdateProgress(100 * share, this._line);
  }

  lift(): void {
    if (!this.isDown) return;
    this._line = undefined;
    LoadingView.Hide();
  }
}
