import type { MemoryPlatform } from '#engine/platform/memory/MemoryPlatform';
import type { Storage } from '#engine/platform/Platform';
import { ELangType } from '#enums';

/** A screen in world units, with what a notch and system bars take of it. */
export interface Phone {
  readonly name: string;
  readonly language: ELangType;
  readonly screen: Readonly<Parameters<MemoryPlatform['resize']>>;
}

export const SHORT_PHONE: Phone = { name: 'short phone', language: ELangType.CN, screen: [640, 1136] };
export const LONG_PHONE: Phone = { name: 'long phone', language: ELangType.TW, screen: [640, 1386, 76, 56] };

/** Every screen has to look right on both. */
export const PHONES: readonly Phone[] = [SHORT_PHONE, LONG_PHONE];

/** The widest that the game gets. */
export const TABLET: Phone = { name: 'tablet', language: ELangType.CN, screen: [852, 1136] };

export const chooseLanguage = (storage: Storage, language: ELangType): void =>
  storage.set('langType', String(language));

/** Makes a machine in memory into one of the phones. */
export function asPhone<P extends MemoryPlatform>(platform: P, { screen, language }: Phone): P {
  platform.resize(...screen);
  chooseLanguage(platform.storage, language);
  return platform;
}
