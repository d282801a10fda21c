import { type BundleContent, engine } from '#engine';
import { unpack } from './ConfigPack';

/**
 * Addresses of the packs, by name. ConfigTable has all tables; each file of texts has a pack of its own, named like the
 * file.
 */
export type ConfigPacks = Readonly<Record<string, string>>;

async function load(url: string): Promise<Record<string, Uint8Array>> {
  const { status, body } = await engine.platform.http({ url });
  if (status !== 200) throw new Error(`${url} answered with status ${status}`);
  return unpack(body);
}

/** Loads the bundle of all configuration files. Texts are loaded when the game first asks for those of their language. */
export const configBundle =
  ({ ConfigTable, ...texts }: ConfigPacks) =>
  async (): Promise<{ default: BundleContent }> => {
    const later = Object.entries(texts).map(([name, url]) => [name, async () => (await load(url))[name]] as const);
    return { default: { files: { ...(await load(ConfigTable)), ...Object.fromEntries(later) } } };
  };
