import type { Exhibits } from '#gallery/Exhibit';
import { samples } from '.';

export const exhibits: Exhibits = {
  ...samples,
  // Its items come in one after the other.
  TestScrollView: { open: samples.TestScrollView, at: 5 },
  TestTreeList: { open: samples.TestTreeList, intended: [/simplified script/] },
};
