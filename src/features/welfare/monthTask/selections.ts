/** The month's two rewards of choice: the first is earned with its tasks, the second is bought. */
export const EARNED_SELECTION = 1;
export const SELECTIONS: readonly number[] = [EARNED_SELECTION, 2];

export enum SelectStatus {
  /** An option can be chosen or changed. */
  OPEN = 0,
  RECEIVED = 1,
  /** The option is fixed. */
  TO_BUY = 2,
}
