import { EAttributeType as Attr, EItemType, EQualityType as Quality } from '#enums';
import type { Rows } from '../compiler/Feature';
import { firstId } from '../ids';
import { DAY } from '../write';
import { item } from './goods';

/** A frame that nobody has from the start. */
const Gained = 1;

interface Frame {
  readonly name: string;
  readonly desc: string;
  readonly quality: Quality;
  readonly blood?: number;
  readonly force?: number;
  readonly days?: number;
}

/** The first one is everybody's. */
const frames: readonly Frame[] = [
  { name: '素木', desc: '山门里的旧窗框改的，开合还算顺手。', quality: Quality.FANTI },
  { name: '柳枝', desc: '柳渡的老柳所赠，春天会发芽。', quality: Quality.LIANTI, blood: 200 },
  { name: '折纸', desc: '剪纸婆的手艺，忌水。', quality: Quality.NINGQI, force: 50 },
  { name: '竹节', desc: '每长高一寸，它就长高一节。', quality: Quality.NINGQI, blood: 400 },
  { name: '铁衣', desc: '铁衣关换岗时多出来的一副。', quality: Quality.ZHUHUN, force: 120 },
  { name: '霜华', desc: '夏天也不化，只是夜里会轻轻打喷嚏。', quality: Quality.ZHUHUN, blood: 800 },
  { name: '烛泪', desc: '凝住的那一滴，还是温的。', quality: Quality.DONGFU, force: 200 },
  { name: '书脊', desc: '从沉书阁借来，未定归期。', quality: Quality.DONGFU, blood: 1200, force: 100 },
  { name: '浮槎', desc: '云上漂了三百年的一块船板。', quality: Quality.GUANHAI, blood: 1500, force: 150 },
  { name: '长明', desc: '九盏灯都亮着的时候，它才显出颜色。', quality: Quality.JINDAN, blood: 3000, force: 400 },
  { name: '花灯', desc: '灯会那几日戴着，走到哪里都有人让路。', quality: Quality.ZHUHUN, force: 100, days: 30 },
  { name: '论剑', desc: '峰顶第一人的信物，七日一换，从不过夜。', quality: Quality.GUANHAI, force: 300, days: 7 },
  { name: '扛鼎', desc: '战力榜首戴一日。鼎是借的，明早九点要还。', quality: Quality.JINDAN, days: 1 },
  { name: '先路', desc: '历练榜首戴一日。前面没有脚印，也没有茶摊。', quality: Quality.JINDAN, days: 1 },
  { name: '绝顶', desc: '不周山榜首戴一日。上面风大，系带要扎紧。', quality: Quality.JINDAN, days: 1 },
  { name: '满座', desc: '侠客榜首戴一日。客人多，碗不够。', quality: Quality.JINDAN, days: 1 },
  { name: '开荒', desc: '洪荒榜首戴一日。边上的泥还没干。', quality: Quality.JINDAN, days: 1 },
  { name: '沉底', desc: '归墟榜首戴一日。捞上来时，失主已经不记得它了。', quality: Quality.JINDAN, days: 1 },
];

export const frameNamed = (name: string): number => frames.findIndex(frame => frame.name === name) + 1;

/** The item that brings a frame. */
export const frameItemId = (frame: number): number => firstId.items + 300 + frame;

const gain = (id: Attr, value = 0) => (value > 0 ? [{ id, value }] : []);

export const headPicFrame: Rows<'headPicFrame'> = frames.map(({ name, desc, blood, force, days = 0 }, i) => ({
  id: i + 1,
  name,
  desc,
  gainType: i === 0 ? 0 : Gained,
  time: days * DAY,
  attribute: [...gain(Attr.BLOOD, blood), ...gain(Attr.FORCE, force)],
  img: String(i + 1),
}));

/** The item that brings a frame has its picture. */
export const frameItems: Rows<'item'> = frames
  .slice(1)
  .map(({ name, desc, quality }, i) =>
    item([frameItemId(i + 2), `头像框·${name}`, quality, i + 2, desc], EItemType.HEAD),
  );
