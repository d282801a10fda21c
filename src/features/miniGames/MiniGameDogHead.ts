import { CompBase } from '#core/CompBase';

export class MiniGameDogHead extends CompBase {}
