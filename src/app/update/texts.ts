/** What the download of all resources says, in simplified script. */
export const updateTexts: Readonly<Record<string, string>> = {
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
