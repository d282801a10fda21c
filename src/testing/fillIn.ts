import { EditBox, engine } from '#engine';
import type { MemoryPlatform } from '#engine/platform/memory/MemoryPlatform';
import { find } from './hands';
import { press } from './play';
import { turn } from './turn';

/** Writes into a box without pressing Enter, which often sends. */
export function write(name: string, words: string): void {
  const box = find(name).getComponent(EditBox)!;
  box.text = words;
  box.onChange?.(box);
}

/** Taps each box by its name, types its words and presses Enter. */
export async function fillIn(boxes: Readonly<Record<string, string>>): Promise<void> {
  for (const [name, words] of Object.entries(boxes)) {
    await press(name);
    const field = (engine.platform as MemoryPlatform).field!;
    field.type(words);
    field.enter();
    await turn(0.1);
  }
}
