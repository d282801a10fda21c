/** Interface texts of icons, tips and the bag. */
export const texts = {
  'role.lv': '{0}级',
  bag_item_choose_tips1: '请先选好奖励',
  bag_item_detail_tips1: '使用',
  bag_item_detail_tips2: '召唤',
  bag_item_detail_tips3: '合成',
  bag_item_detail_tips4: '分解',
  common_consume_not_enough: '{0}不足',
  common_get_award: '尚未到领取的时候',
  'shop.buy.sp.title.1': '必得',
  'shop.buy.sp.title.2': '随机获得其一',
  'shop.buy.sp.title.3': '有机会获得',
};
