import { fixedRolesOf, SLOTS } from '#battle/rules/enemies';
import { mysticalRealm } from '#server/features/stage/mystical';
import type { Hints } from '../Hints';

export const hints: Hints = {
  fair: {
    ChallengeVortexReq(player) {
      const row = player.server.content.mysticalTpl.getTpl(mysticalRealm(player).level + 1)!;
      const fixed = fixedRolesOf(row.fixFormation());
      return { stageId: row.stageId(), roleIds: Array.from({ length: SLOTS }, (_, slot) => fixed.get(slot) ?? 0) };
    },
  },
};
