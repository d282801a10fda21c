/** What shares in the chat and the distribution channels say, in simplified script. */
export const channelTexts: Readonly<Record<string, string>> = {
  'account.bind.success': '账号绑定成功',
  pay_no_role: '用户ID无效，请重新登录',
  pay_no_server: '服务器ID无效，请重新登录',

  'share.channel.title': '分享到',
  'share.channel.1': '世界频道',
  'share.channel.3': '宗门频道',
  'share.channel.5': '跨服频道',
  'share.channel.8': '招募频道',
  seting_fcm_tips7: '系统频道',
  'share.channel.success': '分享成功',
  'share.channel.finish': '已经在这个频道分享过了',
};
