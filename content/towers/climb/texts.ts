export const texts = {
  buzhou_layer: '第{0}层',
  'bu.zhou.v2.text.3': '周{0}、周{1}、周{2}开放',
  climb_tips_camp1: '四派同阵',
  climb_tips_camp2: '兵家阵法',
  climb_tips_camp3: '禅门阵法',
  climb_tips_camp4: '道门阵法',
  climb_tips_camp5: '儒门阵法',
};
