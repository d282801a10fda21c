import { synthesize } from '../../sound/synthesize';
import type { SoundOrder } from './BrowserAudio';

self.onmessage = ({ data }: MessageEvent<SoundOrder>) => {
  const work = synthesize(data.sound, data.rate);
  let step = work.next();
  while (!step.done) step = work.next();
  self.postMessage(step.value, { transfer: [step.value.buffer] });
};
