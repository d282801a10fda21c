/**
 * Converts a canvas's pixels to those of a texture: each colour times its opacity. The browser would convert them on
 * the main thread when they are uploaded, which takes some forty times as long.
 */
export function premultiplied({ data }: ImageData): Uint8ClampedArray {
  for (let at = 0; at < data.length; at += 4) {
    const opacity = data[at + 3];
    if (opacity === 0 || opacity === 255) continue;
    data[at] = (data[at] * opacity) / 255;
    data[at + 1] = (data[at + 1] * opacity) / 255;
    data[at + 2] = (data[at + 2] * opacity) / 255;
  }
  return data;
}
