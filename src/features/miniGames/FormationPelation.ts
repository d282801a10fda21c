import type { FormationLevel, FormationPoint } from './relation/level';
import { RelationModel } from './relation/RelationModel';

/** The puzzle before a battle: any head stays on any free slot, and all are judged together. */
export class FormationPelation extends RelationModel<FormationPoint> {
  /** The icon placed on each slot, by the slot's index. */
  readonly answers = new Map<number, number>();
  private _asked: readonly FormationPoint[] = [];

  /** The slots that were hidden at the start. */
  get asked(): readonly FormationPoint[] {
    return this._asked;
  }

  /** Every hidden slot has an answer. */
  get lockState(): boolean {
    return this.answers.size === this._asked.length;
  }

  get rightAnswers(): FormationPoint[] {
    return this._asked.filter(({ index, icon }) => this.answers.get(index) === icon);
  }

  /** A record's `main` does not tell: it says that its head is placed, not where. */
  isFree(slot: number): boolean {
    return this._asked.some(({ index }) => index === slot) && !this.answers.has(slot);
  }

  override begin(level: FormationLevel): void {
    super.begin(level);
    this._asked = level.pointData.filter(({ main }) => !main);
  }

  answer(slot: number, head: FormationPoint): void {
    this.answers.set(slot, head.icon);
    this.markPlaced(head);
  }

  override clear(): void {
    super.clear();
    this.answers.clear();
    this._asked = [];
  }
}
