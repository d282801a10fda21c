export { MemoryPlatform } from '#engine/platform/memory/MemoryPlatform';
export * from './hands';
export { expectError } from './loggedErrors';
export * from './startEngine';
export * from './turn';
