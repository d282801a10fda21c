import type { Feature } from '../compiler/Feature';
import { creatureRoles, creatureSkills } from './creatures';
import { demonBoss, demonBossLayerRank, demons } from './demons';
import { equipBoss, equipBossGroup, lairPeople, mission, recoverResource, strengthKinds } from './hunts';
import { formationRecommend } from './lineUps';
import { rule, texts } from './texts';
import { resway, reswayInfo } from './ways';

/** What came back when the lamps went out, and who is advised to go and meet it. */
export const bosses: Feature = {
  role: creatureRoles,
  roleSkill: creatureSkills,
  npcInstance: [...lairPeople, ...demons],
  resourceType: strengthKinds,
  equipBossGroup,
  equipBoss,
  demonBoss,
  demonBossLayerRank,
  formationRecommend,
  mission,
  recoverResource: [
    ...recoverResource,
    // Fights against the demon of the season.
    { id: 26, init: 3 },
  ],
  resway,
  reswayInfo,
  rule,
  texts,
};
