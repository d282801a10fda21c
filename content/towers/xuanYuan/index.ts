import type { Feature } from '#content/compiler/Feature';
import { xuanyuanBuff } from './blessings';
import { mission } from './goals';
import { xuanyuanChapter, xuanyuanNpc, xuanyuanNpcArray, xuanyuanNpcData } from './platform';
import { rule, texts } from './texts';
import { xuanyuanGoods } from './trader';

/** A platform that grows while one climbs it: wounds stay, and so do those who join on the way. */
export const xuanYuan: Feature = {
  xuanyuanBuff,
  xuanyuanChapter,
  xuanyuanNpc,
  xuanyuanNpcArray,
  xuanyuanNpcData,
  xuanyuanGoods,
  mission,
  rule,
  texts,
};
