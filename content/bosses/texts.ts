export const texts = {
  equipBoss_group_tab_name1: '器冢',
  equipBoss_group_tab_name2: '命局',
  equipBoss_group_tab_name3: '书灾',
  equipBoss_group_tab_name4: '断剑',
};
