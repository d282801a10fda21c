import { CompBase } from '#core/CompBase';

export class Attribute extends CompBase {}
