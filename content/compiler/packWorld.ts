import { zlibSync } from 'fflate';
import { pack } from '#config/ConfigPack';
import { compile } from './compile';
import type { World } from './Feature';
import { textFiles } from './textFiles';

/** A world as the build ships it, and what is wrong with it. */
export function packWorld(world: World): { bytes: Uint8Array; faults: readonly string[] } {
  const { files, texts, faults } = compile(world);
  const written = Object.entries(textFiles(texts)).map(([name, make]) => [name, make()] as const);
  const all = [...files, ...written].map(([name, bytes]) => [name, zlibSync(bytes, { level: 9 })] as const);
  return { bytes: pack(all), faults };
}
