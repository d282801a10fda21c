import type { LivePlace, WebPage } from '../Platform';
import { isWebAddress } from '../webAddress';
import type { Viewport } from './Viewport';

/** A web page in a frame over the game. */
export class BrowserPage implements WebPage {
  private readonly frame = document.createElement('iframe');

  constructor(viewport: Viewport, url: string, place: LivePlace) {
    this.frame.style.border = '0';
    // Pages may rely on a white background. Until one has loaded, the game shows through.
    this.frame.onload = () => (this.frame.style.background = 'white');
    if (isWebAddress(url, location.href)) this.frame.src = url;
    else console.error(`"${url}" is no address of a web page`);
    // Last: a fault above must not leave a sheet over the game.
    viewport.lay(this.frame, place);
  }

  close(): void {
    this.frame.remove();
  }
}
