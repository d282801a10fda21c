import type { Hero } from '../Hero';
import { baihe } from './baihe';
import { fuxiaoman } from './fuxiaoman';
import { guicangzhenren } from './guicangzhenren';
import { guihuotongzi } from './guihuotongzi';
import { mengdanqing } from './mengdanqing';
import { muke } from './muke';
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
  1026: guicangzhenren,
  1027: baihe,
  1028: fuxiaoman,
  1029: muke,
  1030: mengdanqing,
};
