import { dal } from '#core/dal';

export const isSelf = (playerId: number | undefined): boolean => playerId === dal.session.playerId;
