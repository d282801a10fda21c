import { turn } from './turn';

/** Seconds of the game between two looks. */
const LOOK = 0.1;
/** Seconds of the game after which the wait fails. */
const PATIENCE_SECONDS = 60;

/** Lets the game run until something holds. `meanwhile` is done at each look. */
export async function until(holds: () => unknown, meanwhile?: () => void): Promise<void> {
  for (let waited = 0; !holds(); waited += LOOK) {
    if (waited > PATIENCE_SECONDS) throw new Error(`Never came: ${holds}`);
    meanwhile?.();
    await turn(LOOK);
  }
}
