import type { Exhibits } from '#gallery/Exhibit';

export const exhibits: Exhibits = {
  MainScreen: { taps: [] },
};
