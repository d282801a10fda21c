import { CompBase } from '#core/CompBase';

export class FormationPelation extends CompBase {}
