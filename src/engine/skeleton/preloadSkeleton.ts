import { drawAhead } from '../assets/drawAhead';
import { engine } from '../current';
import { pictureOf } from './Puppet';

/** Loads a skeleton and the pixels of its parts before anything shows it. A failure is logged, not thrown. */
export async function preloadSkeleton(bundle: string, path: string): Promise<void> {
  const data = await engine.assets.load('skeleton', bundle, path);
  const pictures = new Set(data?.parts.flatMap(part => pictureOf(path, part) ?? []));
  await drawAhead([...pictures]);
}
