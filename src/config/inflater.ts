import { unzlibSync } from 'fflate';

/** More than a table takes. Without room the library guesses, and copies all that it has whenever it was wrong. */
const ROOM = 2 ** 22;

/** Gives the contents of files one after the other; throws for one that is cut short or no zlib stream. */
export function inflater(): (file: Uint8Array) => Uint8Array {
  const room = new Uint8Array(ROOM);
  return file => {
    const bytes = unzlibSync(file, { out: room });
    return bytes.length < ROOM ? bytes.slice() : unzlibSync(file);
  };
}
