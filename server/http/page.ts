import { readFile } from 'node:fs/promises';
import { extname, join, resolve, sep } from 'node:path';

const types: Readonly<Record<string, string>> = {
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  // Not as Markdown, which browsers save as a file in place of showing it.
  '.md': 'text/plain; charset=utf-8',
  '.mp3': 'audio/mpeg',
  '.ogg': 'audio/ogg',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

/** The endings of the compressed copies that the build puts beside a file, by their encoding; the smallest first. */
const COPIES = { br: '.br', gzip: '.gz' };

/** The build puts a hash into the names of the files there, so that another content has another name. */
const HASHED = `${sep}assets${sep}`;

export interface PageFile {
  readonly headers: Readonly<Record<string, string>>;
  readonly body: Buffer;
}

const readIfThere = (file: string): Promise<Buffer | undefined> => readFile(file).catch(() => undefined);

/** A file of the built page, in a form that the client `accepts`; nothing for a path outside it or without a file. */
export async function pageFile(folder: string, path: string, accepts: string): Promise<PageFile | undefined> {
  const root = resolve(folder);
  const file = join(root, path.endsWith('/') ? `${path}index.html` : path);
  if (!file.startsWith(root + sep)) return undefined;
  const headers = {
    'content-type': types[extname(file)] ?? 'application/octet-stream',
    'cache-control': file.startsWith(root + HASHED) ? 'public, max-age=31536000, immutable' : 'no-cache',
    vary: 'accept-encoding',
  };
  const accepted = accepts.split(/,\s*/);
  for (const [name, ending] of Object.entries(COPIES)) {
    const body = accepted.includes(name) ? await readIfThere(file + ending) : undefined;
    if (body) return { headers: { ...headers, 'content-encoding': name }, body };
  }
  const body = await readIfThere(file);
  return body && { headers, body };
}
