import { engine } from '#engine';

/** Fails with the address when the host cannot be reached, is too slow (`timeout` is in seconds) or says no. */
export async function download(
  url: string,
  timeout: number,
  onProgress?: (loaded: number) => void,
): Promise<Uint8Array> {
  const answer = engine.platform.http({ url, timeout, onProgress });
  const { status, body } = await engine.pending.track(url, answer);
  if (status !== 200) throw new Error(`${url} answered with status ${status}`);
  return body;
}
