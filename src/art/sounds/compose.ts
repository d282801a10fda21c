import { PathConfig } from '#core/PathConfig';
import type { SoundNotes } from '#engine';
import { blow, effect, greeting } from './effects';
import { music } from './music';

const kinds: readonly (readonly [template: string, play: (name: string) => SoundNotes])[] = [
  [PathConfig.Sound_BGM, music],
  [PathConfig.Sound_Skill, blow],
  [PathConfig.Sound_Role, greeting],
];

/** The sound for a path that has no file. */
export function compose(path: string): SoundNotes {
  const name = path.slice(path.lastIndexOf('/') + 1);
  const [, play = effect] = kinds.find(([template]) => path.startsWith(template.replace('{0}', ''))) ?? [];
  return play(name);
}
