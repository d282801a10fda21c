/** What the queue's own popups say, in simplified script. */
export const queueTexts: Readonly<Record<string, string>> = {
  power_change_title: '战力',
  vip_upgrade_new: '新',
};
