import { lists } from './lists';

const each = (prefix: string, text: (list: (typeof lists)[number]) => string | undefined) =>
  Object.fromEntries(
    lists.flatMap(list => {
      const value = text(list);
      return value ? [[`${prefix}${list.type}`, value]] : [];
    }),
  );

export const texts: Readonly<Record<string, string>> = {
  ...each('rank_name_', ({ name }) => name),
  ...each('rank_reward_title_', ({ goal }) => goal),
  ...each('toprank.title.', ({ name, goals }) => goals && `${name}榜`),
  ...each('topRnak.jihuo.', ({ name, goals }) => goals && `夺得${name}榜首后激活`),
  ...each('rank_top_text_type_', ({ value }) => value),
  ...each('rank.item.text.', ({ value }) => (value === '星数' ? '{0}星' : value === '层数' ? '{0}层' : '{0}')),
  rank_base_title: '{0}榜',
  rank_top_text_1: '积分',
  rank_top_text_2: '战力',
  rank_top_text_3: '关卡',
  rank_top_text_4: '层数',
  rank_top_text_5: '层数',
  rank_top_text_6: '星数',
  'zhan.li.bang': '战力榜',
  'li.lian.bang': '历练榜',
  'buzhou.shan.bang': '不周山榜',
  'xian.ling.bang': '侠客榜',
  'guixu.zhidi.bang': '归墟榜',
  'kaituo.honghuang.bang': '洪荒榜',
  'pata.li.bang': '无尽塔榜',
  'top.rank.maxAll': '已是无榜之人',
};
