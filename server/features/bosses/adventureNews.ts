import { AdventureNewsService } from '#protocol/adventureNews';
import { empty, unbuilt } from '#server/frame/unbuilt';

export const adventureNews = unbuilt(empty(AdventureNewsService, 'GetAdventureNewsMsg'));
