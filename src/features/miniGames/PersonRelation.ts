import { CompBase } from '#core/CompBase';

export class PersonRelation extends CompBase {}
