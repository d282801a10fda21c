import { targetsOf } from '#server/features/arenas/honorHouse/ladder';
import type { Player } from '#server/frame/Player';
import type { Hints } from '../Hints';

const nearestTarget = (player: Player) => ({ targetId: targetsOf(player)[0].id });

export const hints: Hints = { fair: { HonorChallenge: nearestTarget, HonorTargetPreviewReq: nearestTarget } };
