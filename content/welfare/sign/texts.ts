export const texts = {
  normal_sign_round_1: '第{0}轮',
  'sign.title': '山门签到',
  'sign.daily': '每日签到',
  'sign.worthFund': '超值基金',
  'sign.luxuryFund': '豪华基金',
  'sign.progress': '本轮已签到 {0}/{1} 天',
  'sign.hint': '每天一次，隔几天再来也接着算',
  'sign.today': '签到',
  'sign.tomorrow': '明日再来',
};
