import type { Hero } from '../Hero';
import { baihe } from './baihe';
import { guihuotongzi } from './guihuotongzi';
import { qingni } from './qingni';
import { xuanweizi } from './xuanweizi';
import { yaochangsheng } from './yaochangsheng';
import { zixiao } from './zixiao';

/** By the numbers of their pictures. */
export const taoists: Readonly<Record<number, Hero>> = {
  1021: xuanweizi,
  1022: zixiao,
  1023: qingni,
  1024: yaochangsheng,
  1025: guihuotongzi,
  1027: baihe,
};
