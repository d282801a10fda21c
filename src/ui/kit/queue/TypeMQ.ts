import { CompBase } from '#core/CompBase';

export class TypeMQ extends CompBase {}
