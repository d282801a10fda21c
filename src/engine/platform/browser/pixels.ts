import type { Picture } from '../../assets/Picture';

/** Graphics chips take no larger pictures. */
const LARGEST = 4096;

/** A picture's pixels: a file as it is, a drawing at `density` pixels for each of its units. */
export async function pixels(picture: Picture, density: number): Promise<ImageBitmap> {
  try {
    if ('svg' in picture.source) return await drawSvg(picture.source.svg, picture, density);
    const response = await fetch(picture.source.url);
    if (!response.ok) throw new Error(`${picture.source.url} answered with status ${response.status}`);
    const file = await response.blob();
    if (file.type.startsWith('image/svg')) return await drawSvg(await file.text(), picture, density);
    return await createImageBitmap(file);
  } catch (error) {
    throw new Error(`The picture "${picture.path}" cannot be drawn`, { cause: error });
  }
}

async function drawSvg(svg: string, { width, height }: Picture, density: number): Promise<ImageBitmap> {
  const image = new Image();
  image.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(svg)}`;
  await image.decode();
  const scale = Math.min(density, LARGEST / Math.max(width, height));
  const canvas = new OffscreenCanvas(Math.max(Math.ceil(width * scale), 1), Math.max(Math.ceil(height * scale), 1));
  canvas.getContext('2d')!.drawImage(image, 0, 0, canvas.width, canvas.height);
  return canvas.transferToImageBitmap();
}
