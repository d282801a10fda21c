import { MiniGameService } from '#protocol/miniGame';
import { empty, unbuilt } from '../frame/unbuilt';

export const miniGame = unbuilt(empty(MiniGameService, 'MiniGameInfo'));
