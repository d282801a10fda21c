import { expect, test } from 'vitest';
import { PathConfig } from '#core/PathConfig';
import { compose } from './compose';
import { line } from './scale';

const effects = [
  ...['dianji', 'caidan', 'yeqian', 'guaji', 'tanchu', 'zhanli', 'guanbi', 'cuowu', 'ditu', 'tupo', 'gongxihuode1'],
  ...[
    'gongxihuode2',
    'tubiao',
    'huadong',
    'dogeFail',
    'beeAtk',
    'beeMove',
    'lingqu',
    'shengji',
    'shenbing',
    'shenbing1',
  ],
  ...['shengjie', 'zhaomu', 'zhaomu1', 'zhaomu2', 'xinjian', 'pojing', 'tiaozhan', 'faqizhiling', 'huobi', 'feiru'],
  ...['fight_begin', 'fight_win', 'fight_fail', 'shousha', 'shuangsha', 'sansha', 'sisha', 'wusha', 'liusha', 'slg'],
  'slg_loss',
  ...['audio_click', 'audio_correct', 'audio_countdown', 'audio_error', 'audio_refresh', 'audio_hint', 'coin_flying'],
];

test('Every sound of the interface has its own short, quiet notes', () => {
  const heard = new Map<string, string>();
  for (const name of effects) {
    const sound = compose(PathConfig.Sound_Effect.replace('{0}', name));
    const key = JSON.stringify(sound);
    expect(heard.get(key), name).toBeUndefined();
    heard.set(key, name);
    expect(sound.loop).toBeFalsy();
    for (const { pitch, at, length, gain } of sound.notes) {
      expect(pitch).toBeGreaterThan(60);
      expect(pitch).toBeLessThan(8000);
      expect(at + length).toBeLessThan(3);
      expect(gain).toBeLessThanOrEqual(0.3);
    }
  }
});

test('Music goes round without a gap, skills call out kills, and unknown names sound, too', () => {
  for (const track of ['home', 'fight', 'xuzhangbeijing', 'anything']) {
    const { loop, length = 0, notes } = compose(PathConfig.Sound_BGM.replace('{0}', track));
    expect(loop).toBe(true);
    expect(Math.max(...notes.map(note => note.at))).toBeLessThan(length);
  }
  const kill = compose(PathConfig.Sound_Skill.replace('{0}', 'sansha'));
  expect(kill).toEqual(compose(PathConfig.Sound_Effect.replace('{0}', 'sansha')));
  expect(compose('sound/role/whoever').notes.length).toBeGreaterThan(0);
});

test('A line of music holds, rests and sounds together', () => {
  expect(line('5 - . 0+3', 0.5, 0.2).map(({ pitch, at, length }) => [pitch, at, length])).toEqual([
    [587.32, 0, 1.9],
    [293.66, 1.5, 1.4],
    [440.49, 1.5, 1.4],
  ]);
});
