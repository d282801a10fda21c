import { ECampType as Camp } from '#enums';

/** What an errand brings home. */
export type Pay = 'coin' | 'spirit' | 'stone' | 'ticket' | 'gear' | 'lore' | 'body';

type Errand = readonly [name: string, stars: number, pay: Pay, ...camps: Camp[]];

const { NONE, WARRIOR, ZEN, TAOISM, CONFUCIANIST } = Camp;

/**
 * People put up notes at the gate of the mountain. Each place asks for somebody, NONE for anybody. The one-key choice
 * fills three places, of which two or all are alike; the first camp is the one that must have the quality. A name of
 * more than 14 characters would shrink on the board.
 */
// biome-ignore format: one errand a line reads better
export const errands: readonly Errand[] = [
  ['替掌柜找丢失的灶王爷', 3, 'coin', NONE, NONE, NONE],

  ['帮张婆婆把猫从树上劝下来', 1, 'coin', NONE, NONE, NONE],
  ['把借来的梯子还回去', 1, 'coin', NONE, NONE, NONE],
  ['给渡口的老柳修剪枝条', 1, 'spirit', NONE, NONE, NONE],
  ['替书童拿九文钱买十文的盐', 1, 'coin', CONFUCIANIST, NONE, NONE],
  ['听更夫把昨晚的梦讲完', 2, 'spirit', ZEN, NONE, NONE],
  ['护送一车豆腐过独木桥', 2, 'coin', WARRIOR, NONE, NONE],
  ['教镇上的鹅走直线', 2, 'spirit', NONE, NONE, NONE],
  ['给山神庙补窗，花样由山神挑', 2, 'gear', TAOISM, NONE, NONE],

  ['调停两家为一朵云起的争执', 3, 'coin', TAOISM, NONE, NONE],
  ['替纸人镇的纸狗找走丢的纸主人', 3, 'spirit', ZEN, NONE, NONE],
  ['把迷路的雨领回它该下的村子', 3, 'stone', TAOISM, NONE, NONE],
  ['看守一口会说梦话的井', 3, 'gear', ZEN, NONE, NONE],
  ['替河伯重新丈量河的宽度', 4, 'coin', CONFUCIANIST, NONE, NONE],
  ['为石狮子找一只右边的石狮子', 4, 'gear', WARRIOR, NONE, NONE],
  ['劝一位将军从画里出来吃饭', 4, 'stone', WARRIOR, NONE, NONE],
  ['把寄错地方的信送到对的地方', 4, 'ticket', NONE, NONE, NONE],

  ['替沉书阁捞一本会游泳的书', 5, 'lore', CONFUCIANIST, NONE, NONE],
  ['陪失眠的月亮坐到天亮', 5, 'spirit', ZEN, ZEN, NONE],
  ['向竹海翁打听他自己的名字', 5, 'gear', TAOISM, NONE, NONE],
  ['替铁衣关点三百副空甲的名', 5, 'coin', WARRIOR, WARRIOR, NONE],
  ['把偷走的影子悄悄放回原处', 5, 'stone', TAOISM, NONE, NONE],
  ['替两座吵架的山传话，一字不改', 6, 'ticket', CONFUCIANIST, CONFUCIANIST, ZEN],
  ['帮雪魅找一件不会化的嫁妆', 6, 'stone', TAOISM, NONE, NONE],
  ['给烛阴寺的香续上一口气', 6, 'lore', ZEN, ZEN, NONE],
  ['押送一把自称冤枉的刀去受审', 6, 'gear', WARRIOR, WARRIOR, CONFUCIANIST],

  ['替浮槎集的商人保密，期限一夜', 7, 'ticket', CONFUCIANIST, CONFUCIANIST, TAOISM],
  ['赶在潮水之前把海边的字写完', 7, 'lore', CONFUCIANIST, CONFUCIANIST, NONE],
  ['请一条不肯上天的龙上天', 7, 'stone', TAOISM, TAOISM, NONE],
  ['替战死的军鼓敲完最后一通', 7, 'gear', WARRIOR, WARRIOR, ZEN],
  ['去天门外问一声，有没有人在家', 8, 'ticket', ZEN, ZEN, TAOISM],
  ['替一位剑仙归还借走的胆量', 8, 'body', WARRIOR, WARRIOR, NONE],
  ['把走失的庙牵回来，别拽太紧', 8, 'stone', ZEN, ZEN, NONE],
  ['替未来的守灯人把灯芯剪短一寸', 9, 'body', ZEN, ZEN, TAOISM],
  ['在九盏灯下坐着，什么也不做', 9, 'ticket', WARRIOR, WARRIOR, ZEN],
  ['把吹灯客落下的扇子送回去', 9, 'body', CONFUCIANIST, CONFUCIANIST, TAOISM],
];
