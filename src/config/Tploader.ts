import { CompBase } from '#core/CompBase';

export class Tploader extends CompBase {}
