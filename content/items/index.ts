import type { Feature } from '../compiler/Feature';
import { attribute } from './attributes';
import { bagTexts } from './bagTexts';
import { giftPacks } from './boxes';
import { curioPacks } from './curios';
import { headPicFrame } from './frames';
import { item } from './items';
import { piecePacks } from './pieces';
import { provisionPacks } from './provisions';
import { resourceType } from './resources';
import { texts } from './texts';

/** What a player owns and what a role is worth: the things that every other folder names. */
export const items: Feature = {
  attribute,
  item,
  goodsGiftPack: [...piecePacks, ...giftPacks, ...curioPacks, ...provisionPacks],
  headPicFrame,
  resourceType,
  texts: { ...texts, ...bagTexts },
};
