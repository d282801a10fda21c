import type { Creature } from '../Creature';
import { babailijiaji } from './babailijiaji';
import { baichi } from './baichi';
import { banjiejian } from './banjiejian';
import { banshanwu } from './banshanwu';
import { gengfudeyingzi } from './gengfudeyingzi';
import { hundun } from './hundun';
import { huozhong } from './huozhong';
import { jiaoshulaoyuan } from './jiaoshulaoyuan';
import { jiaozhenmo } from './jiaozhenmo';
import { panbimo } from './panbimo';
import { shan } from './shan';
import { shizihe } from './shizihe';
import { shoumenshishi } from './shoumenshishi';
import { tanshuimo } from './tanshuimo';
import { taozhainianshou } from './taozhainianshou';
import { touyichangyu } from './touyichangyu';
import { touzhongyuan } from './touzhongyuan';
import { tuoyanmo } from './tuoyanmo';
import { wangyanmo } from './wangyanmo';
import { wuliaomo } from './wuliaomo';
import { wumingshou } from './wumingshou';
import { wutoujiangjun } from './wutoujiangjun';
import { wuzibei } from './wuzibei';
import { xiujiangjun } from './xiujiangjun';
import { zhenshanbei } from './zhenshanbei';

/** By the number of their pictures. */
export const bosses: Readonly<Record<number, Creature>> = {
  2005: wutoujiangjun,
  2006: baichi,

  2201: xiujiangjun,
  2205: wuzibei,
  2206: shizihe,
  2207: jiaoshulaoyuan,
  2208: banjiejian,

  2211: taozhainianshou,
  2212: babailijiaji,
  2213: gengfudeyingzi,

  2221: shoumenshishi,
  2222: touzhongyuan,
  2223: banshanwu,
  2224: zhenshanbei,
  2226: shan,

  2231: wangyanmo,
  2232: tanshuimo,
  2233: panbimo,
  2234: tuoyanmo,
  2235: jiaozhenmo,
  2236: wuliaomo,

  2241: hundun,
  2242: touyichangyu,
  2243: huozhong,
  2244: wumingshou,
};
