import { EAttributeType as Attr, EItemType, EQualityType as Quality } from '#enums';
import type { Rows } from '../compiler/Feature';
import { firstId } from '../ids';
import { DAY } from '../write';
import { item } from './goods';

/** A frame that nobody has from the start. */
const Gained = 1;

interface Frame {
  /** Only for frames that the game knows by a fixed number. All others are numbered by their place in the list. */
  readonly id?: number;
  readonly name: string;
  readonly desc: string;
  readonly quality: Quality;
  readonly blood?: number;
  readonly force?: number;
  readonly days?: number;
  /** How often a deed must be done for it, if its description shows that. */
  readonly goal?: number;
}

/** The game shows no term with this frame: it goes with a feat, for good. */
export const OF_A_CHAMPION = 1501;

const sold = (words: string) => `${words}同门铺古币柜有售。`;

/** The first one is everybody's. */
const frames = (
  [
    { name: '素木', desc: '山门里的旧窗框改的，开合还算顺手。', quality: Quality.FANTI },
    { name: '柳枝', desc: sold('柳渡的老柳所赠，春天会发芽。'), quality: Quality.LIANTI, blood: 200 },
    { name: '折纸', desc: sold('剪纸婆的手艺，忌水。'), quality: Quality.NINGQI, force: 50 },
    { name: '竹节', desc: sold('你每长高一寸，它就长高一节。'), quality: Quality.NINGQI, blood: 400 },
    { name: '铁衣', desc: sold('铁衣关换岗时多出来的一副。'), quality: Quality.ZHUHUN, force: 120 },
    { name: '霜华', desc: sold('夏天也不化，只是夜里会轻轻打喷嚏。'), quality: Quality.ZHUHUN, blood: 800 },
    { name: '烛泪', desc: sold('凝住的那一滴，还是温的。'), quality: Quality.DONGFU, force: 200 },
    { name: '书脊', desc: sold('从沉书阁借来，未定归期。'), quality: Quality.DONGFU, blood: 1200, force: 100 },
    { name: '浮槎', desc: sold('云上漂下来的一块船板，还在找船。'), quality: Quality.GUANHAI, blood: 1500, force: 150 },
    {
      name: '长明',
      desc: sold('九盏灯都亮着的时候，它才显出颜色。'),
      quality: Quality.JINDAN,
      blood: 3000,
      force: 400,
    },
    { name: '花灯', desc: '灯会那几日戴着，走到哪里都有人让路。', quality: Quality.ZHUHUN, force: 100, days: 30 },
    {
      name: '论剑',
      desc: '峰顶第一人的信物，七日一换，概不续借。',
      quality: Quality.GUANHAI,
      force: 300,
      days: 7,
      goal: 1,
    },
    { name: '扛鼎', desc: '战力榜首戴一日。鼎是借的，明早9点要还。', quality: Quality.JINDAN, days: 1 },
    { name: '先路', desc: '历练榜首戴一日。前面没有脚印，也没有茶摊。', quality: Quality.JINDAN, days: 1 },
    { name: '绝顶', desc: '不周山榜首戴一日。上面风大，系带要扎紧。', quality: Quality.JINDAN, days: 1 },
    { name: '满座', desc: '侠客榜首戴一日。客人多，碗不够。', quality: Quality.JINDAN, days: 1 },
    { name: '开荒', desc: '洪荒榜首戴一日。边上的泥还没干。', quality: Quality.JINDAN, days: 1 },
    { name: '沉底', desc: '归墟榜首戴一日。捞上来时，失主已经不记得它了。', quality: Quality.JINDAN, days: 1 },
    {
      id: OF_A_CHAMPION,
      name: '头名',
      desc: '万仙证道的魁首所戴。模子平时拿去印月饼。',
      quality: Quality.YUHUA,
      blood: 3000,
      force: 500,
    },
  ] satisfies Frame[]
).map((frame: Frame, i) => ({ ...frame, id: frame.id ?? i + 1 }));

export const frameNamed = (name: string): number => frames.find(frame => frame.name === name)?.id ?? 0;

/** The item that brings a frame. */
export const frameItemId = (frame: number): number => firstId.items + 300 + frame;

const gain = (id: Attr, value = 0) => (value > 0 ? [{ id, value }] : []);

export const headPicFrame: Rows<'headPicFrame'> = frames.map(({ id, name, desc, blood, force, days = 0, goal }, i) => ({
  id,
  name,
  desc,
  gainType: i === 0 ? 0 : Gained,
  time: days * DAY,
  attribute: [...gain(Attr.BLOOD, blood), ...gain(Attr.FORCE, force)],
  img: String(id),
  showProgress: goal !== undefined,
  triggerValue1: goal,
}));

/** The item that brings a frame has its picture. */
export const frameItems: Rows<'item'> = frames
  .slice(1)
  .map(({ id, name, desc, quality }) => item([frameItemId(id), `头像框·${name}`, quality, id, desc], EItemType.HEAD));
