/** Places of the body, and what the windows of equipment say of them. */
export const texts = {
  equip_pos_1: '兵刃',
  equip_pos_2: '冠帽',
  equip_pos_3: '衣甲',
  equip_pos_4: '靴履',
  role_weapon_text_2: '{0}级：',
  role_weapon_text_3: '本命神兵{0}级',
};
