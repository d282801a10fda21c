import type { Exhibits } from '#gallery/Exhibit';
import { openSample } from './openSample';

export const exhibits: Exhibits = {
  Sample: () => openSample(),
};
