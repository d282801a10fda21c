import { ELangType } from '#enums';

/** Constants of the project, the same in every build. */
export const TelvorConfigure = {
  projectCode: 'Telvor',
  Debug: { framework: true, asset: false, configTable: false, storage: false, fps: false },
  FPS: 61,
  LangType: { CN: ELangType.CN, TW: ELangType.TW, 1: 'CN', 2: 'TW' },
  localStorageKey: { audio: 'audio' },
} as const;
