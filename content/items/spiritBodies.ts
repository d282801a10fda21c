import { ECampType as Camp, EItemType, EQualityType as Quality } from '#enums';
import type { Rows } from '../compiler/Feature';
import { spiritBody } from '../ids';
import { item } from './goods';

const camps: readonly (readonly [Camp, name: string, trade: string])[] = [
  [Camp.NONE, '无名', '它还没想好要成为谁，所以谁都可以'],
  [Camp.WARRIOR, '铁骨', '梦里总在行军'],
  [Camp.ZEN, '素心', '坐着坐着就睡着了'],
  [Camp.TAOISM, '流云', '不看着它就会飘走'],
  [Camp.CONFUCIANIST, '墨魂', '会纠正你的错别字'],
];

/** Picture numbers of their own: the grade shows in the colour. */
const grades: readonly (readonly [Quality, display: number, name: string])[] = [
  [Quality.DONGFU, 116, '灵胎'],
  [Quality.GUANHAI, 117, '灵童'],
  [Quality.LONGMEN, 118, '灵将'],
  [Quality.JINDAN, 119, '灵君'],
];

/** They step in for a role where a quality rises. */
export const spiritBodies: Rows<'item'> = camps.flatMap(([camp, school, trade]) =>
  grades.map(([quality, display, grade]) => {
    const use = '侠客破境时，可代替一名同派侠客。';
    const label = [spiritBody(camp, quality), `${school}${grade}`, quality, display, `${trade}。${use}`] as const;
    return { ...item(label, EItemType.PJ_DOG), spiritBody: { subType: camp, level: quality } };
  }),
);
