import type { Plan } from '../builder/Plan';
import { bambooSea } from './bambooSea';
import { candleTemple } from './candleTemple';
import { ferry } from './ferry';
import { foothill } from './foothill';
import { heavenGate } from './heavenGate';
import { ironPass } from './ironPass';
import { paperTown } from './paperTown';
import { raftMarket } from './raftMarket';
import { snowAbyss } from './snowAbyss';
import { sunkenLibrary } from './sunkenLibrary';

/** One for each chapter, in their order. */
export const plans: readonly Plan[] = [
  foothill,
  ferry,
  paperTown,
  bambooSea,
  ironPass,
  snowAbyss,
  candleTemple,
  sunkenLibrary,
  raftMarket,
  heavenGate,
];
