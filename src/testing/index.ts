export { MemoryPlatform } from '#engine/platform/memory/MemoryPlatform';
export * from './hands';
export * from './startEngine';
export * from './turn';
