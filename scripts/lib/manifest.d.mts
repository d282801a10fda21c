import type { Plugin } from 'vite';
import type { ShippedPicture } from '../../src/engine/assets/ShippedFiles';

interface File {
  readonly file: string;
}

export function readManifest(folder: string): {
  readonly pictures: Readonly<Record<string, File & Omit<ShippedPicture, 'url'>>>;
  readonly sounds: Readonly<Record<string, File>>;
  readonly data: Readonly<Record<string, File>>;
};

export function shippedFiles(folder?: string): Plugin;
