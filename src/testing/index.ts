export { MemoryPlatform } from '#engine/platform/memory/MemoryPlatform';
export * from './startEngine';
export * from './turn';
