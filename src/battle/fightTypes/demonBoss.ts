import type { FightType } from '../setup/FightType';

export const demonBoss: FightType = { ground: 122 };
