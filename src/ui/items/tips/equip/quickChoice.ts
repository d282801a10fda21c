import { UserDefault } from '#core/storage/UserDefault';

const KEY = 'quickListObject1';
const GRADES = 10;

export interface QuickChoice {
  /** A quality of equipment. */
  readonly id: number;
  /** Whether the quick choice of the decomposition takes it. */
  readonly bool: boolean;
}

/** The device's marks, in the order of the qualities. At first none is set. */
export function quickChoices(): readonly QuickChoice[] {
  const stored = UserDefault.getObjectForKey<QuickChoice[]>(KEY);
  if (Array.isArray(stored) && stored.length > 0) return stored;
  const unmarked = Array.from({ length: GRADES }, (_, index) => ({ id: index + 1, bool: false }));
  UserDefault.setObjectForKey(KEY, unmarked);
  return unmarked;
}

export function saveQuickChoice(changed: QuickChoice): void {
  UserDefault.setObjectForKey(
    KEY,
    quickChoices().map(choice => (choice.id === changed.id ? changed : choice)),
  );
}
