import { EWindowType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { WindowKit } from '#ui/kit/WindowKit';

const open = () => WindowKit.instance.OpenWindow(EWindowType.ETERNAL_PINNACLE_MAIN);

export const exhibits: Exhibits = {
  PinnacleZones: { open, taps: ['BtnDrop'] },
  PinnacleKnockout: { open, taps: ['TabItemknockout'] },
  PinnacleHall: { open, taps: ['TabItemhall'] },
  PinnacleHistory: { open, taps: ['TabItemhall', 'TabItemhistory'] },
  PinnacleShop: { open, taps: ['TabItemshop'] },
};
