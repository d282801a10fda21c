import '../olderBrowsers';
import { readSketch } from '../../../sketch/readSketch';
import { NotSketchable } from '../../../sketch/Sketch';
import type { Order, Painting } from './paintAside';
import { paintSketch } from './paintSketch';

function paint({ svg, size }: Order): Painting | undefined {
  try {
    return paintSketch(readSketch(svg, size), size);
  } catch (error) {
    if (error instanceof NotSketchable) return undefined;
    throw error;
  }
}

self.onmessage = ({ data }: MessageEvent<Order>) => {
  const painting = paint(data);
  self.postMessage(painting, { transfer: painting ? [painting.bytes.buffer] : [] });
};
