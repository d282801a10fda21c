import type { Hero } from '../Hero';
import { huoxiaodao } from './huoxiaodao';
import { leiwanjun } from './leiwanjun';
import { lihanfeng } from './lihanfeng';
import { luqiguan } from './luqiguan';
import { manshanniang } from './manshanniang';
import { shipojun } from './shipojun';
import { suhongyao } from './suhongyao';
import { tiewuyi } from './tiewuyi';
import { xiaoyexing } from './xiaoyexing';
import { yanguihong } from './yanguihong';

/** By the numbers of their pictures. */
export const warriors: Readonly<Record<number, Hero>> = {
  1001: lihanfeng,
  1002: shipojun,
  1003: yanguihong,
  1004: leiwanjun,
  1005: suhongyao,
  1006: tiewuyi,
  1007: xiaoyexing,
  1008: manshanniang,
  1009: luqiguan,
  1010: huoxiaodao,
};
