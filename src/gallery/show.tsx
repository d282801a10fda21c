import { piece } from '#art/pieces';
import { traditional } from '#content/compiler/traditional';
import { Configure } from '#core/settings/Configure';
import { Locale } from '#core/text/Locale';
import { UIRoot } from '#core/UIRoot';
import { engine, prefab, Sprite, whole } from '#engine';
import { ELangType, EWindowType } from '#enums';
import { isVisible, tap } from '#testing/hands';
import { startPlaying } from '#testing/logIn';
import { type Turn, untilStill } from '#testing/untilStill';
import { TouchWall } from '#ui/kit/look/TouchWall';
import { WindowKit } from '#ui/kit/WindowKit';
import type { Entry } from './catalogue';
import { galleryWorld } from './galleryWorld';

/** Seconds after its last step at which an exhibit is looked at. */
export const viewingTime = ({ at = 1 }: Entry): number => at;

const paper = prefab(Sprite, () => <Sprite path={piece.panel.window} {...whole} add={<TouchWall />} />);

/**
 * Logs in on the running engine and takes an entry's steps. It returns as soon as the last one is made, so that the
 * caller sees all that follows from it.
 */
export async function show(entry: Entry, turn: Turn): Promise<void> {
  await logInFor(entry, turn);
  await takeSteps(entry, turn);
}

/** Logs in, and goes as far as the main screen, in the state that an entry asks for. */
export async function logInFor(entry: Entry, turn: Turn): Promise<void> {
  await startPlaying(turn, { ...entry, world: galleryWorld });
  entry.makeUp?.();
}

/** From the main screen, opens an entry and makes its taps. */
export async function takeSteps(entry: Entry, turn: Turn): Promise<void> {
  engine.translate = sampleText;
  open(entry).catch(error => console.error(`${entry.name} cannot be opened:`, error));
  for (const name of entry.taps ?? []) {
    // A busy browser may bring it later.
    await untilStill(turn, () => isVisible(name));
    tap(name);
  }
}

/** Sample texts need no entry in a table: "#云中君" is shown in the script that the gallery was asked for. */
function sampleText(key: string): string {
  const text = Locale(key);
  return text === key && Configure.i18n === ELangType.TW ? traditional([key])[0] : text;
}

async function open({ name, open: opening, taps }: Entry): Promise<void> {
  if (typeof opening === 'function') {
    await opening();
  } else if (opening) {
    UIRoot.instance.normalUILayer.addChildren([paper.make().node, opening.make().node]);
  } else if (name in EWindowType) {
    const window = await WindowKit.instance.OpenWindow<EWindowType>(EWindowType[name as keyof typeof EWindowType]);
    if (!window) throw new Error('the window did not stay open');
  } else if (!taps) {
    throw new Error('it is named after no window, and has neither an opening nor taps');
  }
}
