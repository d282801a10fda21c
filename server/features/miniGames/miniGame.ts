import { MiniGameService } from '#protocol/miniGame';
import { empty, unbuilt } from '#server/frame/unbuilt';

export const miniGame = unbuilt(empty(MiniGameService, 'MiniGameInfo'));
