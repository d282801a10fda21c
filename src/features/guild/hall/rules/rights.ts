import { ECompetence } from '#enums';

const { LEADER, MINLEADER, ELDER, BOY } = ECompetence;

/** Who may do what, in a guild and in a league. */
const rights = {
  /** See and answer applications, and set the join condition. */
  admit: [LEADER, MINLEADER],
  /** Change declaration and banner. */
  adorn: [LEADER, MINLEADER],
  openBoss: [LEADER, MINLEADER],
  registerForWar: [LEADER, MINLEADER],
  rename: [LEADER],
  /** Appoint, hand over, expel. */
  manage: [LEADER],
  mail: [LEADER],
  /** Also call off a dissolution or a hand-over. */
  dissolve: [LEADER],
  quit: [MINLEADER, ELDER, BOY],
  impeach: [MINLEADER, ELDER, BOY],
} satisfies Record<string, ECompetence[]>;

export type Right = keyof typeof rights;

export const hasRight = (competence: ECompetence | undefined, right: Right): boolean =>
  rights[right].some(holder => holder === competence);
