import type { Rows } from '#content/compiler/Feature';

const BodyColor = 'f4ead2';

/** How each kind of book came into the world. The game asks for them by these names. */
const stories: Readonly<Record<string, readonly [heading: string, ...paragraphs: string[]]>> = {
  chuanshijinshu: [
    '传世金书',
    '九盏灯还亮着的时候，人间有个规矩：路过一盏，留下一页。写什么都行，菜谱、路引、骂人的话都有人写过。',
    '灯灭那夜，守灯人们把这些纸收拢，用熔掉的灯座浇了金边。金子不多，所以只装订出几册。',
    '书里没有一句成仙的话。可是带着它上路的人，都比别人走得远一些。',
  ],
  yinsiguilu: [
    '阴司鬼录',
    '阴司记账，一笔是一笔。九盏灯灭的那一夜，账忽然对不上了：该来的人少了很多，该有的年份也少了很多。',
    '管账的判官把这几册抽出来，说要拿去核对。他提着灯笼走上人间的路，一直没有回去。',
    '如今册子散在各处。翻开它的人都说，字迹很工整，只是页边有水痕，像有人一边抄一边想起了谁。',
  ],
  taihaotianshu: [
    '太昊天书',
    '太昊氏看云写字，写完就散，所以弟子们一个字也没学会。',
    '最小的那个弟子想了个办法：把云画下来。画了九千张，只有三张在第二天早上还是云的样子。',
    '天书便是那三张。它不教人什么，只是读过的人再抬头，会觉得天离得近了一点。',
  ],
};

export const bookStories: Rows<'rule'> = Object.entries(stories).map(([id, [heading, ...paragraphs]]) => ({
  id,
  fontSize: 22,
  ruleInfo: [{ color: '0', describe: heading }, ...paragraphs.map(describe => ({ color: BodyColor, describe }))],
}));
