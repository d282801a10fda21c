import { TelvorConfigure } from '../settings/TelvorConfigure';

/** The key with the project's name in front, so that other programs on the device do not use the same one. */
export const localStorageRealKey = (key: string): string => `${TelvorConfigure.projectCode}.${key}`;
