import { EWindowType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { WindowKit } from '#ui/kit/WindowKit';
import { sampleRun } from './testing';

const openBag = (count: number) => () => WindowKit.instance.OpenWindow(EWindowType.COMMON_BUFF_BAG, sampleRun(count));

export const exhibits: Exhibits = {
  COMMON_BUFF_SELECT: {
    open: () => WindowKit.instance.OpenWindow(EWindowType.COMMON_BUFF_SELECT, { type: 'event', ...sampleRun(3) }),
    taps: ['Buff1'],
  },
  COMMON_BUFF_BAG: { open: openBag(5) },
  BuffBagEmpty: { open: openBag(0) },
};
