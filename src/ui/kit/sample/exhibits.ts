import type { Exhibits } from '#gallery/Exhibit';
import { samples } from '.';

export const exhibits: Exhibits = {
  ...samples,
  TestTreeList: { open: samples.TestTreeList, intended: [/simplified script/] },
};
