import { expect, test } from 'vitest';
import { Slices } from './Slices';

/** Jobs of 5 ms on a clock of their own; gives the order of jobs (j) and frames (|). */
async function orderOf(jobs: number, frameMs: number): Promise<string> {
  let [time, order] = [0, ''];
  const taking = (milliseconds: number, sign: string) => async () => {
    time += milliseconds;
    order += sign;
  };
  const slices = new Slices(taking(frameMs, '|'), () => time);
  await Promise.all(Array.from({ length: jobs }, () => slices.run(taking(5, 'j'))));
  return order;
}

test('jobs leave room for frames, and get more time where frames stay slow', async () => {
  expect([await orderOf(7, 16), await orderOf(12, 60)]).toEqual(['|jj|jj|jj|j', '|jj|jj|jjjjjj|jj']);
});

test('a job that fails holds up no other', async () => {
  const slices = new Slices(
    async () => {},
    () => 0,
  );
  const [failing, next] = [slices.run(() => Promise.reject(new Error('torn'))), slices.run(async () => 7)];
  await expect(failing).rejects.toThrow('torn');
  expect(await next).toBe(7);
});
