import { buffImmune, buffs, roleSkill, roleSpellAttribute } from './battle';
import { battleConstants } from './battle/constants';
import type { World } from './compiler/Feature';
import { items } from './items';
import { main } from './main';
import { recruiting } from './recruit';
import { roles } from './roles';
import { stage } from './stage';

/** The folders of the sample world, in the order in which their rows stand in the files. */
export const world: World = {
  items,
  battle: { buff: buffs, buffImmune, roleSkill, roleSpellAttribute, constants: battleConstants },
  roles,
  stage,
  recruit: recruiting,
  main,
};
