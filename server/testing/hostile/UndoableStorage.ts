import { MemoryStorage } from '../../store/MemoryStorage';
import type { Changes } from '../../store/Storage';

/** Can go back to an earlier state, so that every try meets the same player. */
export class UndoableStorage extends MemoryStorage {
  /** For each write, what takes it back. */
  private readonly undoings: Changes[] = [];

  get writes(): number {
    return this.undoings.length;
  }

  override write(changes: Changes): void {
    this.undoings.push(new Map(Array.from(changes.keys(), key => [key, this.read(key) ?? null])));
    super.write(changes);
  }

  /** Takes back all that the work has written. */
  async tryOut<T>(work: () => Promise<T>): Promise<T> {
    const { writes } = this;
    try {
      return await work();
    } finally {
      for (const undoing of this.undoings.splice(writes).reverse()) super.write(undoing);
    }
  }
}
