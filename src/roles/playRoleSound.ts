import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { SoundKit } from '#core/sound/SoundKit';

const VOICES = 3;

/** Any of a role's lines, in place of the voice that speaks; a line named by its number, from 1, waits for silence. */
export function playRoleSound(roleId: number, index = 0): void {
  if (index === 0) SoundKit.instance?.stopRepeatShot();
  const row = dal.tploader.soundTpl.getSoundTpl(roleId);
  if (!row) {
    console.warn(`配置表t_s_sound找不到仙灵${roleId}的声音配置`);
    return;
  }
  const line = index === 0 ? Math.floor(Math.random() * VOICES) : index - 1;
  const name = [row.sound1(), row.sound2(), row.sound3()][line];
  if (name) SoundKit.instance?.playRepeatShot(PathConfig.Sound_Role.setValues(name).replace('.mp3', ''), true);
}
