import type { Player } from '#server/frame/Player';
import type { Hints } from '../Hints';

/** Its group is open every day, and is swept without a GM-VIP level. */
const SWORD_CLIFF = 4;

const firstStage = ({ server }: Player) => ({ id: server.content.equipBossTpl.getTplList(SWORD_CLIFF)[0].id() });

export const hints: Hints = {
  fair: {
    ChallengeEquipBossReq: firstStage,
    EquipBossRankReq: firstStage,
    EquipBossSweepReq: player => ({ ...firstStage(player), num: 1 }),
  },
};
