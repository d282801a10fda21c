import type { Hero } from '../Hero';
import { chashangzhanggui } from './chashangzhanggui';
import { chuidengke } from './chuidengke';
import { cuomingshuli } from './cuomingshuli';
import { daozuopusa } from './daozuopusa';
import { jianzhipo } from './jianzhipo';
import { liuduhebo } from './liuduhebo';
import { miedengren } from './miedengren';
import { qiyinzushi } from './qiyinzushi';
import { sangengpopo } from './sangengpopo';
import { xuemei } from './xuemei';
import { zhangshushi } from './zhangshushi';
import { zhitouheshen } from './zhitouheshen';
import { zhuhaiweng } from './zhuhaiweng';
import { zhuyinfangzhang } from './zhuyinfangzhang';
import { zuishanshen } from './zuishanshen';

/** Those on the road who look like people, by the numbers of their pictures. */
export const foes: Readonly<Record<number, Hero>> = {
  2001: zuishanshen,
  2002: liuduhebo,
  2003: jianzhipo,
  2004: zhuhaiweng,
  2007: zhuyinfangzhang,
  2008: zhangshushi,
  2009: chashangzhanggui,
  2010: chuidengke,
  2110: xuemei,
  2114: miedengren,
  2202: cuomingshuli,
  2203: sangengpopo,
  2204: zhitouheshen,
  2214: daozuopusa,
  2225: qiyinzushi,
};
