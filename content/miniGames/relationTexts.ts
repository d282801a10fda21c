import { roleIdeas } from '../battle';
import { monsters } from '../stage/monsters';
import { greetings } from './greetings';
import { puzzles } from './puzzles';
import { captionKey, tieKey } from './relations';

const names = new Map([...roleIdeas, ...monsters.values()].map(({ id, name }) => [id, name]));

const ofLevels: Record<string, string> = Object.fromEntries([
  ...puzzles
    .flat()
    .flatMap(({ caption, known, hidden, ties }, i) => [
      [captionKey(i + 1), caption],
      ...[...known, ...hidden].map(person => [`personal.${person}.name`, names.get(person)]),
      ...ties.map(([, , words], k) => [tieKey(i + 1, k), words]),
    ]),
  ...Object.entries(greetings).map(([person, words]) => [`personal.${person}.dialog`, words]),
]);

export const relationTexts: Readonly<Record<string, string>> = {
  ...ofLevels,
  'relation.steps': '剩余步数：{0}',
  common_activity_end_short_tips: '剩余时间：{0}',
  'relation.restart': '重来',
  'relation.how': '顺着红线想一想，把下面的人拖到各自的位子上。',
  'relation.howToLearn': '把人拖到各自的位子上：每坐对一位，全队多学一招。',
  'relation.granted': '坐对了{0}位，全队多学{1}招！',
  'relation.noneRight': '一位也没坐对，只好硬着头皮上了。',
  'relation.editor.person': '关系谜题编辑器',
  'relation.editor.formation': '布阵谜题编辑器',
  'relation.editor.stageId': '关卡',
  'relation.editor.times': '秒数',
  'relation.editor.stepCount': '步数',
  'relation.editor.count': '人数',
  'relation.editor.links': '连向',
  'relation.editor.ends': '终点',
  'relation.editor.main': '已知填1',
  'relation.editor.icon': '头像',
  'relation.editor.buffId': '技能',
  'relation.editor.buffIdex': '阵位',
  'relation.editor.scale': '缩放',
  'relation.editor.key': '文本键',
  'relation.editor.move': '移动',
  'relation.editor.arrow': '箭头',
  'relation.editor.plain': '直线',
  'relation.editor.values': '赋值',
  'relation.editor.clear': '清除连线',
  'relation.editor.export': '导出',
  'relation.editor.next': '开启下一关数据编辑',
  'relation.editor.NONE': '填好人数，点编号放上棋盘，再拖到位置上。',
  'relation.editor.ARROW': '点选箭头的起点。',
  'relation.editor.FAKER': '点选直线的起点。',
  'relation.editor.VALUE': '点选要赋值的头像。没有赋值的不会导出。',
  'relation.editor.secondEnd': '从{0}号出发，点选终点。',
  'relation.editor.open': '索引：{0}。再点一次头像即保存；画好的线不必再填。',
};
