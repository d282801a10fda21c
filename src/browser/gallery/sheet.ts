/** Pictures that stand side by side under one caption. */
export interface Group {
  readonly caption: string;
  readonly frames: readonly ImageBitmap[];
}

/** Viewers scale down what is wider. */
const WIDEST = 2000;
const GAP = 12;
const CAPTION = 28;

const widthOf = ({ frames }: Group) => frames.reduce((sum, frame) => sum + frame.width + GAP, 0);

/** Lays groups out in rows, as large as they fit, and gives the PNG file in base 64. */
export function sheet(groups: readonly Group[], mostColumns: number): string {
  const columns = Math.min(mostColumns, groups.length);
  const groupWidth = Math.max(...groups.map(widthOf)) + GAP;
  const scale = Math.min(1, WIDEST / (columns * groupWidth));
  const rowHeight = CAPTION + scale * Math.max(...groups.flatMap(({ frames }) => frames.map(frame => frame.height)));

  const canvas = document.createElement('canvas');
  canvas.width = columns * groupWidth * scale;
  canvas.height = Math.ceil(groups.length / columns) * rowHeight;
  const context = canvas.getContext('2d', { alpha: false, willReadFrequently: true })!;
  Object.assign(context, { font: '18px sans-serif', fillStyle: 'white', imageSmoothingQuality: 'high' });
  for (const [index, { caption, frames }] of groups.entries()) {
    let x = ((index % columns) * groupWidth + GAP) * scale;
    const y = Math.floor(index / columns) * rowHeight + CAPTION;
    context.fillText(caption, x, y - GAP / 2);
    for (const frame of frames) {
      context.drawImage(frame, x, y, frame.width * scale, frame.height * scale);
      x += (frame.width + GAP) * scale;
      frame.close();
    }
  }
  return canvas.toDataURL().split(',')[1];
}
