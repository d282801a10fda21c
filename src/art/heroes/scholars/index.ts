import type { Hero } from '../Hero';
import { ayan } from './ayan';
import { fangzhengyan } from './fangzhengyan';
import { guqingci } from './guqingci';
import { mengzhiji } from './mengzhiji';
import { peishouzhuo } from './peishouzhuo';
import { qintiebi } from './qintiebi';
import { shenzhiwei } from './shenzhiwei';
import { wenrenqing } from './wenrenqing';
import { xieweiyu } from './xieweiyu';
import { yanqiu } from './yanqiu';

/** By the numbers of their pictures. */
export const scholars: Readonly<Record<number, Hero>> = {
  1031: shenzhiwei,
  1032: fangzhengyan,
  1033: guqingci,
  1034: wenrenqing,
  1035: peishouzhuo,
  1036: yanqiu,
  1037: mengzhiji,
  1038: xieweiyu,
  1039: ayan,
  1040: qintiebi,
};
