import type { Entry } from '#gallery/catalogue';
import { PHONES, type Phone, TABLET } from '#gallery/phones';
import { viewingTime } from '#gallery/show';
import { photograph } from './photograph';
import { type Group, sheet } from './sheet';

export interface Order {
  /** Seconds after the last step. Several make a strip, of the first phone only. */
  readonly times?: readonly number[];
  /** A tablet in place of the phones. */
  readonly isWide?: boolean;
}

export interface Print {
  /** The PNG file in base 64; nothing when no exhibit could be shown. */
  readonly png: string | undefined;
  readonly findings: readonly string[];
}

const EXHIBITS_IN_ROW = 3;
const FRAMES_IN_ROW = 5;

/** One picture of some exhibits. One that fails is logged and left out. */
export async function shoot(entries: readonly Entry[], { times = [], isWide }: Order): Promise<Print> {
  const phones = isWide ? [TABLET] : PHONES;
  const isStrip = times.length > 1;
  const findings: string[] = [];

  async function take(entry: Entry, phone: Phone): Promise<readonly ImageBitmap[]> {
    const photos = await photograph(entry, phone, times.length > 0 ? times : [viewingTime(entry)]);
    findings.push(...photos.findings);
    return photos.frames;
  }

  async function strip(entry: Entry): Promise<Group[]> {
    const frames = await take(entry, phones[0]);
    return frames.map((frame, index) => ({ caption: `${entry.name} ${times[index]} s`, frames: [frame] }));
  }

  async function sideBySide(entry: Entry): Promise<Group[]> {
    const frames: ImageBitmap[] = [];
    for (const phone of phones) frames.push(...(await take(entry, phone)));
    return [{ caption: entry.name, frames }];
  }

  const groups: Group[] = [];
  for (const entry of entries) {
    try {
      groups.push(...(await (isStrip ? strip(entry) : sideBySide(entry))));
    } catch (error) {
      console.error(`${entry.name} cannot be shown:`, error);
    }
  }
  return { png: groups.length > 0 ? sheet(groups, isStrip ? FRAMES_IN_ROW : EXHIBITS_IN_ROW) : undefined, findings };
}
