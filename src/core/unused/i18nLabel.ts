import { Label } from '#engine';
import { Locale } from '../text/Locale';

/** A label that shows the text of a language key. */
export class i18nLabel extends Label {
  private _langKey = '';

  get langKey(): string {
    return this._langKey;
  }
  set langKey(value: string) {
    if (value === this._langKey) return;
    this._langKey = value;
    if (value) this.text = Locale(value);
  }
}

// A layout's tags begin with a capital letter.
export { i18nLabel as I18nLabel };
