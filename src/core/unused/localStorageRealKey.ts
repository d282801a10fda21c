import { TelvorConfigure } from '../settings/TelvorConfigure';

/** The key as other programs on the same device cannot have it. */
export const localStorageRealKey = (key: string): string => `${TelvorConfigure.projectCode}.${key}`;
