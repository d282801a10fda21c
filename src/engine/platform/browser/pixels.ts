import type { Picture } from '../../assets/Picture';
import type { Size } from '../../scene/geometry';
import type { Slices } from '../Slices';
import { type Painting, paintAside } from './paint/paintAside';
import type { ShippedFont } from './ShippedFont';

export type Pixels = Painting | ImageBitmap;

/** Graphics chips take no larger pictures. */
const LARGEST = 4096;
/** The beginning of a drawing made by code. */
const OWN_SIZE = /^(<svg xmlns="[^"]*") width="[\d.]+" height="[\d.]+" viewBox(?=="[^"]*">)/;

/**
 * A picture's pixels: a file as it is, a drawing at `density` pixels for each of its units. Most drawings are painted
 * on another thread. The others, such as those with lettering, the browser reads, which it does on the main thread only and
 * in some milliseconds each: with `slices` they wait for their turn.
 */
export async function pixels(picture: Picture, density: number, font?: ShippedFont, slices?: Slices): Promise<Pixels> {
  async function draw(svg: string): Promise<Pixels> {
    const size = pixelSize(picture, density);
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
    return await createImageBitmap(file);
  } catch (error) {
    throw new Error(`The picture "${picture.path}" cannot be drawn`, { cause: error });
  }
}

function pixelSize({ width, height }: Picture, density: number): Size {
  const scale = Math.min(density, LARGEST / Math.max(width, height));
  return { width: Math.max(Math.ceil(width * scale), 1), height: Math.max(Math.ceil(height * scale), 1) };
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
