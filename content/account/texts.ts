const settings = {
  'account.deleteConfirm': '确定要删除账号吗？此操作不可恢复！',
  'player.reportDone': '举报已受理，多谢道友',

  'login.documents': '服务条款',
  server_list: '选择服务器',
  'server.noRole': '尚未在任何服务器创建角色',

  'setting.title': '设置',
  'setting.playerId': '编号 {0}',
  'setting.server': '服务器 {0}',
  'setting.version': '版本 {0}',

  'setting.switches': '声音与提醒',
  'setting.music': '音乐',
  'setting.effects': '音效',
  'setting.skip': '跳过战斗',
  'setting.idleReward': '历练所得提醒',
  'setting.notices': '公告提醒',
  'setting.noticeBoard': '公告',
  'setting.privacy': '隐私',
  '后续...': '后续...',
  '暂无公告, 后续...': '暂无公告, 后续...',

  'setting.language': '语言',
  'setting.languageHint': '换了语言，需要重新登录',
  'setting.help': '游戏帮助',
  'setting.giftCode': '兑换码',
  'setting.collect': '收藏有礼',
  'setting.collectHint': '从右上角的菜单收藏本游戏，回来领一次礼',
  'setting.collected': '已领取，多谢惦记',
  'setting.giftCodeHint': '请输入兑换码',
  'ErrorCode.30977': '兑换码无效，请核对后再试',

  'setting.account': '账号',
  'setting.accountName': '当前账号：{0}',
  'setting.switchAccount': '切换账号',
  'setting.bindAccount': '绑定账号',
  'setting.bindHint': '绑定之后，换了设备也能找回角色。',
  'setting.logout': '退出登录',
  'setting.moreAccount': '账号管理',
  'setting.google': '使用 Google 登录',
  'setting.facebook': '使用 Facebook 登录',
  'setting.deleteHint': '只清掉本机的登录信息。角色还在，用原来的账号名便能回来。',
  'setting.deleteAccount': '注销账号',
  'setting.removeAccount': '删除账号',
  'setting.endAccount': '七日之后，本服的角色便会抹去。\n期间可以反悔，确定要注销吗？',
  'setting.keepAccount': '本服的角色正在注销。要留下来吗？',
};

/** Distribution channels, and shares in the chat. */
const channels = {
  'account.bind.success': '账号绑定成功',
  'pay.noRole': '用户ID无效，请重新登录',
  'pay.noServer': '服务器ID无效，请重新登录',

  'share.channel.title': '分享到',
  'share.channel.1': '世界频道',
  'share.channel.3': '宗门频道',
  'share.channel.5': '跨服频道',
  'share.channel.8': '招募频道',
  seting_fcm_tips7: '系统频道',
  'share.channel.success': '分享成功',
  'share.channel.finish': '已经在这个频道分享过了',
};

/** One of them stands on the picture that covers a scene until it is ready: a hint, or a word about the road. */
const toRead = [
  '前排替后排挨打，站谁由你定',
  '兵克禅，禅克道，道克儒，儒克兵',
  '克制了对方，伤害多两成',
  '同派侠客并肩上阵，人越多加成越高',
  '怒气满了，绝技才肯出手',
  '走不动时，先看看等级和装备',
  '灯烧的是时间，人走了也照烧',
  '山神赊账喝酒，账本比庙还厚',
  '纸人镇上忌明火，打喷嚏也请转身',
  '大宗门在吵架，小宗门在卖蜡烛',
  '青云峰的屋顶又漏了，桶在门后',
  '同行的人多，夜路就短',
];

const download = {
  downloadRes_label_state: '当前网络环境：{0}',
  downloadRes_networkType_0: '无网络',
  downloadRes_networkType_1: 'WIFI',
  downloadRes_networkType_2: '移动网络',
  downloadRes_label_ordinary_speed: '下载速度: {0}',
  downloadRes_label_quick_speed: '急速下载中: {0}',
  downloadRes_label_success: '下载完成',
  downloadRes_label_tips: '下载完成后，游戏体验更佳',
  downloadRes_btn_reward: '领取奖励',
  downloadRes_btn_speed: '急速下载',
  fightresult_game_1: '点击空白区域关闭',
};

export const texts: Readonly<Record<string, string>> = {
  ...settings,
  ...channels,
  ...download,
  'loading.lines': toRead.join('\n'),
};
