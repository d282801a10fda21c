/** How files begin that browsers play, whatever their names: ID3, an MPEG frame, Ogg, WAV, FLAC, MP4, WebM. */
const MARK = /^(ID3|\xff[\xe2-\xe5\xf0-\xf5\xf8-\xfd]|OggS|RIFF.{4}WAVE|fLaC|.{1,4}ftyp|.E\xdf\xa3)/s;
/** Two frames of an MP3 that has something else before them, such as the rest of another frame. */
const FRAMES = /(\xff[\xe2-\xe5\xf0-\xf5\xf8-\xfd]).{20,1440}\1/s;
const BEGINNING = 4096;

/**
 * Recognises a sound by its first bytes after any zeros, which players skip. An MP4 has zeros of its own there, so its
 * mark above begins behind them.
 */
export function isSound(bytes) {
  const start = bytes.findIndex(byte => byte !== 0);
  const beginning = bytes.toString('latin1', start, start + BEGINNING);
  return MARK.test(beginning) || FRAMES.test(beginning);
}
