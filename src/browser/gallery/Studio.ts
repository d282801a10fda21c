import files from 'virtual:shipped-files';
import { Configure } from '#core/settings/Configure';
import { remembered } from '#core/util/remembered';
import type { Picture } from '#engine';
import { createMeasure, loadMissingFont } from '#engine/platform/browser/fonts';
import { type Pixels, pixels } from '#engine/platform/browser/pixels';
import { MemoryPlatform } from '#engine/platform/memory/MemoryPlatform';
import type { Font, HttpRequest, HttpResponse } from '#engine/platform/Platform';

const font = loadMissingFont();
const measure = createMeasure();
const shipped = new Set([...Object.values(files.sounds), ...Object.values(files.data)]);
/** By script and path, for all exhibits: making pixels is most of a photograph's work. */
const bitmaps = new Map<string, Promise<Pixels>>();

/** The tests' machine, with its fixed date and a screen of any size, but with the browser's fonts and pixels. */
export class Studio extends MemoryPlatform {
  override files = files;

  /** Waits for the fonts, since texts are measured with them. */
  static async open(): Promise<Studio> {
    await font;
    return new Studio();
  }

  /** Servers answer in memory, but what came with the page is fetched from there. */
  override async http(request: HttpRequest): Promise<HttpResponse> {
    if (!shipped.has(request.url)) return super.http(request);
    const response = await fetch(request.url);
    return { status: response.status, body: new Uint8Array(await response.arrayBuffer()) };
  }

  override measure(text: string, face: Font): number {
    return measure(text, face);
  }

  override async loadPicture(picture: Picture): Promise<void> {
    const key = `${Configure.i18n} ${picture.path}`;
    picture.bitmap = await remembered(bitmaps, key, async () => pixels(picture, 1, await font));
  }
}
