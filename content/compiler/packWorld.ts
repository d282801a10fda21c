import { zlibSync } from 'fflate';
import { pack } from '#config/ConfigPack';
import { compile } from './compile';
import type { World } from './Feature';
import { textFiles } from './textFiles';

type Files = Iterable<readonly [name: string, bytes: Uint8Array]>;

const packed = (files: Files) =>
  pack(Array.from(files, ([name, bytes]) => [name, zlibSync(bytes, { level: 9 })] as const));

/**
 * A world as the build ships it, and what is wrong with it. One pack holds all tables. Each file of texts has its own,
 * since players load only those of their language.
 */
export function packWorld(world: World): { packs: Readonly<Record<string, Uint8Array>>; faults: readonly string[] } {
  const { files, texts, faults } = compile(world);
  const written = Object.entries(textFiles(texts)).map(([name, make]) => [name, packed([[name, make()]])] as const);
  return { packs: { ConfigTable: packed(files), ...Object.fromEntries(written) }, faults };
}
