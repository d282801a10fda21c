import type { EEndlessTowerLayerSignType, EEndlessTowerLayerType, EEndlessTowerOperationType } from '#enums';
import { dict, enumU32, list, listOf, rec, table, text, textId, uint32 } from './codec';
import { AttributeInfo, RewardInfo } from './shared';

/** What holds for a whole level stands in its first row: `powerRate` and `condition`. */
export class EndlessTowerTpl extends table('EndlessTowerTpl', {
  id: uint32,
  level: uint32,
  /** Place in the level, 1 to 7. */
  showLayer: uint32,
  layerType: enumU32<EEndlessTowerLayerType>(),
  /** The enemies; for RECRUIT the helpers to choose from, for REWARD a gift pack. */
  monster: list(uint32),
  bossIndex: uint32,
  image: uint32,
  attr: listOf(() => AttributeInfo),
  /** Operand of `operation`. */
  attrPower: uint32,
  /** What the player must reach. */
  monsterPower: uint32,
  /** Divides the player's power; 0 leaves it. */
  powerRate: uint32,
  reward: rec(() => RewardInfo),
  des: textId,
  /** Id of RecruitTpl that the level opens; 0 for none. */
  recruitId: uint32,
  /** `kind_value` joined by `|`: an `EEndlessTowerConditionType` and what it asks for. */
  condition: text,
  operation: enumU32<EEndlessTowerOperationType>(),
  layerSign: enumU32<EEndlessTowerLayerSignType>(),
}) {}

export class EndlessTowerDict extends dict('EndlessTowerDict', () => EndlessTowerTpl) {}

export class EndlessLevelTpl extends table('EndlessLevelTpl', {
  id: uint32,
  level: uint32,
  mainLevel: uint32,
  subLevel: uint32,
  star: uint32,
}) {}

export class EndlessLevelDict extends dict('EndlessLevelDict', () => EndlessLevelTpl) {}
