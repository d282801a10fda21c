import { readdirSync } from 'node:fs';
import type { Fields, RecordClass, ServiceClass } from '#protocol/wire';

type Rows = Readonly<Record<string, readonly [id: number, of: Fields | RecordClass]>>;
type AnyService = ServiceClass<Rows, Rows>;

const folder = '../../src/protocol';
const files = readdirSync(new URL(folder, import.meta.url)).filter(file => /^[a-zA-Z0-9]+\.ts$/.test(file));
const modules = await Promise.all(files.map(file => import(/* @vite-ignore */ `${folder}/${file}`)));

/** All services that a model of the client builds. */
export const services: readonly AnyService[] = modules
  .flatMap(module => Object.values(module))
  .filter((value): value is AnyService => typeof value === 'function' && 'rows' in value);
