export const texts = {
  'ledger.title': '灯油账',
  'ledger.owed': '欠着',
  'ledger.paid': '还了',
  'ledger.oil': '灯油{0}两',
  'ledger.collect': '收账',
  'ledger.forgive': '一笔勾销',
  'ledger.confirm': '勾了的账，灯芯儿一个字也不会再记。当真勾销？',
  'ledger.closes': '{0}后封账',
  'ledger.empty': '没有人欠灯油，稀罕。',
};
