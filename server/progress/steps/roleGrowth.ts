import { EQualityType } from '#enums';
import { pushPower } from '#server/owned/power';
import { gainRoles } from '#server/owned/roles';
import { LATE_STAGE, type Step } from '../Progress';
import { riseOnce } from './roles';

/** Three of one camp at the third quality make a smart rise. */
const SMART_TRIO = [1027, 1027, 1028];
/** With its copy and a spirit body, this one's next rise opens a talent slot. */
const BEFORE_TALENT = 1014;

/** Roles that stand just before the rises that the altar offers. */
export const roleGrowth: Step = (player, { stage }) => {
  if (stage < LATE_STAGE) return;
  for (const role of gainRoles(player, SMART_TRIO)) riseOnce(player, role);
  const [hopeful] = gainRoles(player, [BEFORE_TALENT, BEFORE_TALENT]);
  while (hopeful.quality < EQualityType.GUANHAI) riseOnce(player, hopeful);
  pushPower(player);
};
