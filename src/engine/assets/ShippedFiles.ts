import type { Border } from './Picture';

export interface ShippedPicture {
  readonly url: string;
  readonly width: number;
  readonly height: number;
  readonly border?: Border;
}

/** The files that came with the build: addresses by path, without the endings of the files' names. */
export interface ShippedFiles {
  readonly pictures: Readonly<Record<string, ShippedPicture>>;
  readonly sounds: Readonly<Record<string, string>>;
  /** Texts, JSON, skeletons, maps and bytes. */
  readonly data: Readonly<Record<string, string>>;
}

export const nothingShipped: ShippedFiles = { pictures: {}, sounds: {}, data: {} };

/** "ui/panel.png" and "ui/panel" name the same asset. */
export const barePath = (path: string): string => path.replace(/\.(png|jpe?g|webp|svg|mp3|ogg|wav|json|txt|bin)$/i, '');
