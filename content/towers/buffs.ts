import type { Feature } from '#content/compiler/Feature';

/** The windows in which a dungeon's buffs are chosen and looked at. */
export const buffChoice: Feature = {
  texts: {
    'buffs.title': '加持',
    'buffs.bag': '已得加持',
    'buffs.choose': '点一张，看看谁用得上',
    'buffs.take': '选 择',
    xuanyuan_tab_3: '受益侠客',
    xuanyuan_content_3: '眼下没有侠客用得上',
    xuanyuan_buff_view_1: '还没有得到加持',
    xuanyuan_buff_view_2: '加持只在这一程有效，过后便散',
  },
};
