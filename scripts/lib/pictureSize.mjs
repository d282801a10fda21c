/** The size of a PNG, JPEG, WebP or SVG file, read from its first bytes. A PNG has to be whole. */
export function pictureSize(bytes, name) {
  const size = readSize(bytes);
  if (!size) throw new Error(`${name} is no picture whose size could be read`);
  if (isPng(bytes) && !isWhole(bytes)) throw new Error(`${name} is cut off`);
  return size;
}

function readSize(bytes) {
  try {
    return png(bytes) ?? webp(bytes) ?? jpeg(bytes) ?? svg(bytes);
  } catch {
    // The file ends before its size.
    return undefined;
  }
}

const text = (bytes, from, to) => bytes.toString('latin1', from, to);

const isPng = bytes => text(bytes, 1, 4) === 'PNG';

function png(bytes) {
  if (!isPng(bytes)) return undefined;
  return { width: bytes.readUInt32BE(16), height: bytes.readUInt32BE(20) };
}

/**
 * Whether a PNG has all its pixels: another chunk follows the last one with pixels. Browsers need no more than that.
 */
function isWhole(bytes) {
  let last = '';
  for (let at = 8; at + 8 <= bytes.length; at += 12 + bytes.readUInt32BE(at)) {
    const kind = text(bytes, at + 4, at + 8);
    if (last === 'IDAT' && kind !== 'IDAT') return true;
    last = kind;
  }
  return false;
}

function webp(bytes) {
  if (text(bytes, 0, 4) !== 'RIFF' || text(bytes, 8, 12) !== 'WEBP') return undefined;
  const kind = text(bytes, 12, 16);
  if (kind === 'VP8X') return { width: bytes.readUIntLE(24, 3) + 1, height: bytes.readUIntLE(27, 3) + 1 };
  if (kind === 'VP8 ') return { width: bytes.readUInt16LE(26) & 0x3fff, height: bytes.readUInt16LE(28) & 0x3fff };
  const bits = bytes.readUInt32LE(21);
  return { width: (bits & 0x3fff) + 1, height: ((bits >> 14) & 0x3fff) + 1 };
}

function jpeg(bytes) {
  if (bytes.readUInt16BE(0) !== 0xffd8) return undefined;
  let at = 2;
  while (at + 9 < bytes.length) {
    const marker = bytes[at + 1];
    const isFrame = marker >= 0xc0 && marker <= 0xcf && ![0xc4, 0xc8, 0xcc].includes(marker);
    if (isFrame) return { width: bytes.readUInt16BE(at + 7), height: bytes.readUInt16BE(at + 5) };
    // Any number of 0xff bytes may stand before a marker.
    at += marker === 0xff ? 1 : 2 + bytes.readUInt16BE(at + 2);
  }
  return undefined;
}

function svg(bytes) {
  const tag = /<svg\b[^>]*>/.exec(bytes.toString('utf8'))?.[0];
  if (!tag) return undefined;
  const side = name => Number.parseFloat(new RegExp(`\\s${name}="([\\d.]+)(px)?"`).exec(tag)?.[1]);
  const [, , width, height] =
    /viewBox="([^"]+)"/
      .exec(tag)?.[1]
      .trim()
      .split(/[\s,]+/)
      .map(Number) ?? [];
  const size = { width: side('width') || width, height: side('height') || height };
  return size.width > 0 && size.height > 0 ? size : undefined;
}
