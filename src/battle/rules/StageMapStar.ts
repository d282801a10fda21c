/** The stars of one stage: a bit for each of its three conditions. */
export class StageMapStar {
  readonly starTypeList = [1, 2, 4] as const;
  readonly starNum: number;

  constructor(
    readonly stageId = 0,
    readonly result = 0,
  ) {
    this.starNum = this.starTypeList.filter(bit => result & bit).length;
  }

  /** Whether the condition of that index, from 0, is met. */
  isComplete(index: number): boolean {
    return (this.result & this.starTypeList[index]) !== 0;
  }
}
