import { CompBase } from '#core/CompBase';

export class RedPoint extends CompBase {}
