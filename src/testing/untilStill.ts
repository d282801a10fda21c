import { UIRoot } from '#core/UIRoot';
import { Button, engine } from '#engine';

/** Lets some seconds of the game pass. Tests have `turn`; a page brings its own. */
export type Turn = (seconds: number) => Promise<void>;

/** Seconds between two looks at the screen. */
const LOOK = 0.1;
/** Looks without a change after which the screen is still: a window takes less time to open or close. */
const QUIET_LOOKS = 3;
/** Looks after which nobody waits any longer: a screen such as a battle is never still. */
const MOST_LOOKS = 50;

const shownButtons = () =>
  engine.stage.root.getComponentsInChildren(Button).filter(({ node }) => node.activeInHierarchy);

const isSame = <T>(a: readonly T[], b: readonly T[]) => a.length === b.length && a.every((one, i) => one === b[i]);

const isBusy = () => engine.input.blocked || UIRoot.instance?.isLoading;

/** Waits until the player can go on: touches get through, no button has come or gone for a moment, and all is there. */
export async function untilStill(turn: Turn, isThere = () => true): Promise<void> {
  let buttons = shownButtons();
  for (let looks = 0, quiet = 0; (quiet < QUIET_LOOKS || !isThere()) && looks < MOST_LOOKS; looks++) {
    const before = buttons;
    await turn(LOOK);
    buttons = shownButtons();
    quiet = isSame(before, buttons) && !isBusy() ? quiet + 1 : 0;
  }
}
