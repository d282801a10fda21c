import type { Picture } from '../../assets/Picture';
import type { Size } from '../../scene/geometry';
import type { Slices } from '../Slices';
import { type Painting, paintAside } from './paint/paintAside';
import type { ShippedFont } from './ShippedFont';

export type Pixels = Painting | ImageBitmap;

/** Maximum pixels of a picture's longest edge: GPUs take no larger ones. */
export const LARGEST = 4096;
/** The beginning of a drawing made by code. */
const OWN_SIZE = /^(<svg xmlns="[^"]*") width="[\d.]+" height="[\d.]+" viewBox(?=="[^"]*">)/;

/**
 * A picture's pixels: a file as it is, a drawing at `density` pixels for each of its units. Most drawings are painted
 * on another thread. The browser reads the others, such as those with lettering, which takes the main thread some
 * milliseconds each: with `slices` they wait for their turn.
 */
export async function pixels(
  picture: Picture,
  density: number,
  font?: ShippedFont,
  slices?: Slices,
  largest = LARGEST,
): Promise<Pixels> {
  async function draw(svg: string): Promise<Pixels> {
    const size = pixelSize(picture, density, largest);
    const painted = await paintAside(svg, size);
    if (painted) return painted;
    const whole = font ? await font.embedIn(svg) : svg;
    const read = () => readSvg(enlarged(whole, size));
    const image = await (slices ? slices.run(read) : read());
    // Unlike a canvas, this may fill the pixels on another thread.
    return createImageBitmap(image, { resizeWidth: size.width, resizeHeight: size.height });
  }
  try {
    if ('svg' in picture.source) return await draw((await picture.source.later?.()) ?? picture.source.svg);
    const response = await fetch(picture.source.url);
    if (!response.ok) throw new Error(`${picture.source.url} answered with status ${response.status}`);
    const file = await response.blob();
    if (file.type.startsWith('image/svg')) return await draw(await file.text());
    return await shrunk(await createImageBitmap(file), largest);
  } catch (error) {
    throw new Error(`The picture "${picture.path}" cannot be drawn`, { cause: error });
  }
}

function pixelSize({ width, height }: Size, density: number, largest: number): Size {
  const scale = Math.min(density, largest / Math.max(width, height));
  const length = (units: number) => Math.min(Math.max(Math.ceil(units * scale), 1), largest);
  return { width: length(width), height: length(height) };
}

async function shrunk(image: ImageBitmap, largest: number): Promise<ImageBitmap> {
  if (Math.max(image.width, image.height) <= largest) return image;
  const { width, height } = pixelSize(image, 1, largest);
  const small = await createImageBitmap(image, { resizeWidth: width, resizeHeight: height });
  image.close();
  return small;
}

/** A browser may draw a document at its own size and stretch the pixels, so ours are given the size that is wanted. */
const enlarged = (svg: string, { width, height }: Size) =>
  svg.replace(OWN_SIZE, `$1 width="${width}" height="${height}" preserveAspectRatio="none" viewBox`);

async function readSvg(svg: string): Promise<HTMLImageElement> {
  const image = new Image();
  image.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(svg)}`;
  // Unlike `decode`, the event also waits for the fonts within a drawing.
  await new Promise((resolve, reject) => Object.assign(image, { onload: resolve, onerror: reject }));
  return image;
}
