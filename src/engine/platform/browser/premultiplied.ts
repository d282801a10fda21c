/**
 * A canvas's pixels as textures have them, each colour times its opacity. Whatever else is uploaded, a browser converts
 * on the main thread, which takes some forty times as long.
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
