import { strToU8 } from 'fflate';
import { adler32 } from './adler32';
import { elements } from './elements';
// Not through './schema': the records of all tables would come with the first page.
import { build, list, listOf, open, table, text, uint8, uint32 } from './schema/codec';

class PackedFile extends table('PackedFile', {
  name: text,
  /** The file's content, compressed. */
  bytes: list(uint8),
  checksum: uint32,
}) {}

/** All files of the configuration in one, so that the page asks for them once. */
class ConfigPack extends table('ConfigPack', { files: listOf(() => PackedFile) }) {}

/** Covers the name, too: a pack with a misspelled file would be kept, and fail every further try. */
const checksumOf = (name: string, bytes: Uint8Array): number => (adler32(bytes) ^ adler32(strToU8(name))) >>> 0;

export const pack = (files: Iterable<readonly [name: string, bytes: Uint8Array]>): Uint8Array =>
  build(ConfigPack, {
    files: Array.from(files, ([name, bytes]) => ({ name, bytes: [...bytes], checksum: checksumOf(name, bytes) })),
  });

/** The files by their names. Throws for a pack that did not arrive complete. */
export function unpack(packed: Uint8Array): Record<string, Uint8Array> {
  const files = elements(open(ConfigPack, packed), 'files').map(file => {
    const bytes = file.bytesArray() as Uint8Array;
    if (checksumOf(file.name() ?? '', bytes) !== file.checksum())
      throw new Error(`${file.name()} arrived with changed bytes`);
    return [file.name(), bytes];
  });
  return Object.fromEntries(files);
}
