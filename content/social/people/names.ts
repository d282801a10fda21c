const words = (text: string) => text.split(' ');
const pairs = (firsts: string, seconds: string) =>
  words(firsts).flatMap(first => words(seconds).map(second => first + second));

/** Known by where they work. */
const trades = pairs(
  '青云 柳渡 纸镇 竹海 铁衣 雪渊 烛寺 书阁 浮槎 天门 山下 桥西',
  '卖烛人 补瓦匠 赊酒客 摆渡人 抄书郎 扫雪僧 挑水工 账房 更夫 厨娘 货郎 小师妹',
);

/** Known by what the neighbours call them. */
const bynames = pairs(
  '白 江 林 石 莫 柳 李 周 徐 沈 高 苏 陆 温 唐 孟 叶 宋',
  '三更 半盏 不赊 九文 早归 二两 七斤 小满 无恙 听雨 知秋 慢慢 有余 十一 怕风 借火',
);

/** Known by what they keep saying. */
const sayings = pairs(
  '先别 不许 改日 替我 正在 懒得 连夜 明早',
  '吹灯 飞升 还债 下山 添油 补瓦 渡河 炼丹 算账 扫雪 温酒 磨剑',
);

/** What the other travellers of a realm are called. None is there twice. */
export const travellerNames: readonly string[] = [...trades, ...bynames, ...sayings];

const MALE = 0;
const FEMALE = 1;

/** Some trades give it away. */
export function sexOfName(name: string): number | undefined {
  if (/[娘妹]$/.test(name)) return FEMALE;
  return /[郎夫僧]$/.test(name) ? MALE : undefined;
}
