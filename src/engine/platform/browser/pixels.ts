import type { Picture } from '../../assets/Picture';
import type { ShippedFont } from './ShippedFont';

/** Graphics chips take no larger pictures. */
const LARGEST = 4096;

/** A picture's pixels: a file as it is, a drawing at `density` pixels for each of its units. */
export async function pixels(picture: Picture, density: number, font?: ShippedFont): Promise<ImageBitmap> {
  const draw = async (svg: string) => drawSvg(font ? await font.embedIn(svg) : svg, picture, density);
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

async function drawSvg(svg: string, { width, height }: Picture, density: number): Promise<ImageBitmap> {
  const image = new Image();
  image.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(svg)}`;
  // Unlike `decode`, the event also waits for the fonts within a drawing.
  await new Promise((resolve, reject) => Object.assign(image, { onload: resolve, onerror: reject }));
  const scale = Math.min(density, LARGEST / Math.max(width, height));
  const canvas = new OffscreenCanvas(Math.max(Math.ceil(width * scale), 1), Math.max(Math.ceil(height * scale), 1));
  canvas.getContext('2d')!.drawImage(image, 0, 0, canvas.width, canvas.height);
  return canvas.transferToImageBitmap();
}
