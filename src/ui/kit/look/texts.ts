/** What the kit itself says, in simplified script. */
export const kitTexts: Readonly<Record<string, string>> = {
  Rule_title1: '规则说明',
  confirm_no_reminder: '本次登录不再提醒',
  common_max: '最大',
  common_full_price: '原价',
  common_power: '战力',
  common_new: '新',
  vip_upgrade_title: '贵客晋升',
  'vip.tq.title': 'VIP{0}专属特权',
  'base.common.discount.text': '{0}折',
};
