import { CompBase } from '#core/CompBase';

export class MQ extends CompBase {}
