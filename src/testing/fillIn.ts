import { engine } from '#engine';
import type { MemoryPlatform } from '#engine/platform/memory/MemoryPlatform';
import { press } from './play';
import { turn } from './turn';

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
