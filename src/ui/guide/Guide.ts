import { CompBase } from '#core/CompBase';

export class Guide extends CompBase {}
