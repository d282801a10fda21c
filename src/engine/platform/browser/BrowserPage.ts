import type { Rect } from '../../scene/geometry';
import type { WebPage } from '../Platform';
import type { Viewport } from './Viewport';

/** A page may show anything, but no address may run a script in the game's name. */
const isWebAddress = (url: string) =>
  URL.canParse(url, location.href) && /^https?:$/.test(new URL(url, location.href).protocol);

/** A web page in a frame over the game. */
export class BrowserPage implements WebPage {
  private readonly frame = document.createElement('iframe');

  constructor(viewport: Viewport, url: string, box: Rect) {
    viewport.place(this.frame, box);
    this.frame.style.border = '0';
    this.frame.style.background = 'white';
    viewport.host.append(this.frame);
    if (isWebAddress(url)) this.frame.src = url;
    else console.error(`"${url}" is no address of a web page`);
  }

  close(): void {
    this.frame.remove();
  }
}
