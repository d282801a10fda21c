/** What the frame's own screens say, in simplified script. */
export const frameTexts: Readonly<Record<string, string>> = {
  account_delete_confirm: '确定要删除账号吗？此操作不可恢复！',
  player_report_done: '举报已受理，多谢道友',

  login_documents: '服务条款',
  server_list: '选择服务器',
  server_no_role: '尚未在任何服务器创建角色',

  main_greeting: '{0}道友，欢迎来到{1}。\n洞府与诸般功法尚在修筑，请先安顿下来。',

  setting_title: '设置',
  setting_player_id: '编号 {0}',
  setting_server: '服务器 {0}',
  setting_version: '版本 {0}',

  setting_switches: '声音与提醒',
  setting_music: '音乐',
  setting_effects: '音效',
  setting_skip: '跳过战斗',
  setting_idle_reward: '挂机奖励提醒',
  setting_notices: '消息提醒',
  setting_notice_board: '公告',
  setting_privacy: '隐私',
  '后续...': '后续...',
  '暂无公告, 后续...': '暂无公告, 后续...',

  setting_language: '语言',
  setting_help: '游戏帮助',
  setting_gift_code: '兑换码',
  setting_gift_code_hint: '请输入兑换码',
  'ErrorCode.30977': '兑换码无效，请核对后再试',

  setting_account: '账号',
  setting_account_name: '当前账号：{0}',
  setting_switch_account: '切换账号',
  setting_bind_account: '绑定账号',
  setting_bind_hint: '绑定之后，换了设备也能找回角色。',
  setting_logout: '退出登录',
  setting_more_account: '账号管理',
  setting_google: '使用 Google 登录',
  setting_facebook: '使用 Facebook 登录',
  setting_delete_hint: '删除账号后，本设备上不再保留它的登录信息。',
  setting_delete_account: '注销账号',
  setting_remove_account: '删除账号',
  setting_end_account: '注销需七日方能生效，期间可以反悔。\n确定要注销账号吗？',
  setting_keep_account: '账号正在注销。要留下来吗？',
};
