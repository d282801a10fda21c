import { engine } from '#engine';

/** A level as its editor has saved it; nothing where there is no such file, or it cannot be read. */
export async function findLevel<Level>(bundle: string, path: string): Promise<Level | undefined> {
  if (!(await engine.assets.has(bundle, path))) return undefined;
  return (await engine.assets.load('json', bundle, path)) as Level | undefined;
}

/** Offers an editor's level as a download. */
export function saveLevel(name: string, level: object): void {
  engine.platform.download({ name, type: 'application/json', text: JSON.stringify(level) });
}
