import type { Feature } from '#content/compiler/Feature';

const paragraph = (describe: string, color = '5d554a') => ({ describe, color });

/** Rows that the sample world has no use for, but the gallery's exhibits have. */
export const sampleRows: Feature = {
  texts: { 全部: '全部', 丹药: '丹药', 装备: '装备' },
  rule: [
    {
      id: 'gallery.short',
      fontSize: 20,
      ruleInfo: [paragraph('每日可挑战五次，子时重置。'), paragraph('胜者夺魁，败者无损。')],
    },
    {
      id: 'gallery.long',
      fontSize: 20,
      tipIcon: 'ui/mark/star',
      ruleInfo: [
        paragraph('参与条件', '0'),
        paragraph('宗门等级达到三级，且入门满一日的弟子，皆可登台论剑。'),
        paragraph('比试规则', '0'),
        paragraph('每场比试限时三刻，超时则以剩余气血多者为胜。'),
        paragraph('同一对手每日至多交手两次，连胜可得额外积分。'),
        paragraph('赛季结束时未领取的奖励，会以飞书送达。', 'b8432f'),
        paragraph('奖励', '0'),
        paragraph('名列前三者得金纹称号与头像框，其余按名次发放灵石与丹药。'),
        paragraph('名次以赛季结束当日亥时为准，届时不再接受挑战。'),
      ],
    },
  ],
};
