import type { Exhibits } from '#gallery/Exhibit';

export const exhibits: Exhibits = {
  // Each script is named in its own characters.
  SETTING_LANGUAGE: { intended: [/"简体中文".*simplified script/] },
};
