import type { LeagueHegemonyStageStatusType } from '#enums';
import type { GameServer } from '#server/frame/GameServer';
import { guildState } from '#server/frame/state';
import type { cardOf } from '#server/people/cards';

/** A guild in a match. */
export interface Party {
  readonly guildId: number;
  readonly serverId: number;
  readonly name: string;
  readonly bannerId: string;
  /** Its main building; 0 until the field is laid out. */
  campId: number;
  /** When it was knocked out; 0 while it fights. */
  outTime: number;
  hasTakenHall: boolean;
}

export interface Building {
  /** 0 when nobody holds it. */
  guildId: number;
  hp: number;
}

export interface Fight {
  /** 0 for the building. */
  readonly opponentId: number;
  readonly isAttacker: boolean;
}

export interface Army {
  /** Its player's. */
  readonly id: number;
  readonly guildId: number;
  card: ReturnType<typeof cardOf>;
  status: LeagueHegemonyStageStatusType;
  /** The building where it stands, or that it has left. */
  at: number;
  /** Where it marches to, or 0. */
  target: number;
  /** When its march, fight or rebirth ends, or when it next acts by itself; 0 for never. */
  until: number;
  /** When it would have set out on its march at its present pace, or 0. */
  setOutTime: number;
  /** When its march was last sped up, or 0. */
  hasteTime: number;
  fight: Fight | null;
  energy: number;
  rebirths: number;
  isAuto: boolean;
  /** Victories since its last defeat. */
  run: number;
  readonly deeds: { kills: number; strikes: number; captures: number; score: number };
}

export interface Match {
  readonly id: number;
  /** Whose calendar runs it. */
  readonly realmId: number;
  readonly startTime: number;
  /** All up to this time has happened. */
  reached: number;
  isOver: boolean;
  readonly parties: Party[];
  /** By their ids. There are none, and no armies, until somebody enters. */
  readonly buildings: { [id: number]: Building };
  readonly armies: Army[];
  /** Those who have the map open. */
  watcherIds: number[];
}

export const matchPath = (id: number): string => `war/matches/${id}`;

export function findMatch({ store }: GameServer, id: number): Match | undefined {
  const key = matchPath(id);
  return store.has(key) ? (store.get<Partial<Match>>(key, () => ({})) as Match) : undefined;
}

/** It stays after the end, for the rank lists, until the guild's next one opens. */
export const latestMatch = guildState('warMatch', () => ({ id: 0 }));
