/// <reference types="vite/types/importMeta.d.ts" />
import type { Rows, ServiceClass } from '#protocol/wire';

type AnyService = ServiceClass<Rows, Rows>;

const modules = import.meta.glob<object>(['../../src/protocol/*.ts', '!**/*.test.ts'], { eager: true });

/** All services that a model of the client builds. */
export const services: readonly AnyService[] = Object.values(modules)
  .flatMap(module => Object.values(module))
  .filter((value): value is AnyService => typeof value === 'function' && 'rows' in value);
