import { type BundleContent, engine } from '#engine';
import { unpack } from './ConfigPack';

/** Loads the bundle of all configuration files from the address of their pack. */
export const configBundle = (url: string) => async (): Promise<{ default: BundleContent }> => {
  const { status, body } = await engine.platform.http({ url });
  if (status !== 200) throw new Error(`${url} answered with status ${status}`);
  return { default: { files: unpack(body) } };
};
