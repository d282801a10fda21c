import { readSketch } from '../../../sketch/readSketch';
import { NotSketchable } from '../../../sketch/Sketch';
import type { Order } from './paintAside';
import { paintSketch } from './paintSketch';

function paint({ svg, size }: Order): ImageBitmap | undefined {
  try {
    return paintSketch(readSketch(svg, size), size);
  } catch (error) {
    if (error instanceof NotSketchable) return undefined;
    throw error;
  }
}

self.onmessage = ({ data }: MessageEvent<Order>) => {
  const bitmap = paint(data);
  self.postMessage(bitmap, { transfer: bitmap ? [bitmap] : [] });
};
