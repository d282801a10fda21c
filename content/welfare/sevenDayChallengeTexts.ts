export const sevenDayTexts = {
  seven_day_challenge_1: '第{0}天',
  seven_day_tab_title_1: '今日试炼',
  seven_day_tab_title_2: '侠客成长',
  seven_day_tab_title_3: '当日特卖',
  'sevenDay.name1': '人间试炼',
  'sevenDay.name2': '云上试炼',
  'sevenDay.name3': '心魔试炼',
  'sevenDay.opensOn': '第{0}天开启',
  'sevenDay.ware': '试炼特卖',
  'sevenDay.pack': '试炼礼包',
};
