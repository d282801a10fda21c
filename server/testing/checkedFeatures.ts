/// <reference types="vite/types/importMeta.d.ts" />
import { isChecked } from '#testing/isChecked';
import { features } from '../features';
import type { Feature } from '../frame/Feature';

const files = import.meta.glob<object>(['../features/**/*.ts', '!**/*.test.ts']);

/** The features whose files are to be checked, with their names. */
export async function checkedFeatures(): Promise<[name: string, feature: Feature][]> {
  const named = Object.keys(files).filter(file => isChecked(file.replace('..', 'server')));
  const modules = await Promise.all(named.map(file => files[file]()));
  const exported: unknown[] = modules.flatMap(module => Object.values(module));
  return Object.entries(features).filter(([, feature]) => exported.includes(feature));
}
