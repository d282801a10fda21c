import { readdir, readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, gzip } from 'node:zlib';

const COMPRESSIBLE = /\.(bin|css|html|js|json|svg)$/;
/** Smaller files fit into one packet as they are. */
const SMALLEST = 1400;

/**
 * The forms of compression, by file ending. Over http browsers take brotli only from their own machine: a phone in the
 * same network gets gzip.
 */
const FORMS = { br: promisify(brotliCompress), gz: promisify(gzip) };

async function writeCompressed(file) {
  const bytes = await readFile(file);
  if (bytes.length < SMALLEST) return;
  for (const [ending, pack] of Object.entries(FORMS)) await writeFile(`${file}.${ending}`, await pack(bytes));
}

/** Lays compressed copies beside a built page's files, so that no server has to make them for each visit. */
export async function compress(folder) {
  const names = await readdir(folder, { recursive: true });
  await Promise.all(names.filter(name => COMPRESSIBLE.test(name)).map(name => writeCompressed(join(folder, name))));
}
