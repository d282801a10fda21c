import { CompBase } from '#core/CompBase';

export class Battle extends CompBase {}
