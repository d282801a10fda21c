import type { Feature } from '#content/compiler/Feature';
import { bookItems, bookSkills, godWare, godWareSoul, sealPack } from './levels';
import { bookStories } from './stories';
import { texts } from './texts';

/** Nine books that roles carry along, and what is told about them. */
export const skyBook: Feature = {
  item: bookItems,
  goodsGiftPack: [sealPack],
  godWare,
  godWareSoul,
  roleSkill: bookSkills,
  rule: bookStories,
  texts,
};
