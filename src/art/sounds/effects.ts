import type { SoundNotes } from '#engine';
import { hash, pick } from '../chance';
import { pitch, run } from './scale';

type Voice = SoundNotes['voice'];

/** Voice, steps, seconds between them, seconds that each rings, loudness. */
type Effect = readonly [voice: Voice, tones: readonly number[], gap: number, length: number, gain: number];

const effects: Record<string, Effect> = {
  // the interface
  dianji: ['wood', [8], 0, 0.12, 0.22],
  caidan: ['wood', [5, 8], 0.06, 0.14, 0.2],
  yeqian: ['breath', [16], 0, 0.16, 0.12],
  guanbi: ['wood', [6, 3], 0.06, 0.14, 0.2],
  cuowu: ['wood', [-2, -3], 0.11, 0.16, 0.3],
  tanchu: ['string', [5, 8], 0.07, 0.5, 0.22],
  ditu: ['breath', [11], 0, 0.45, 0.16],
  huadong: ['breath', [18], 0, 0.1, 0.09],
  xinjian: ['wood', [10, 12], 0.05, 0.12, 0.18],
  huobi: ['bell', [17, 20], 0.05, 0.35, 0.13],
  coin_flying: ['bell', [15, 17, 18, 20], 0.055, 0.3, 0.1],
  feiru: ['breath', [14], 0, 0.4, 0.16],
  // rewards and growth
  lingqu: ['bell', [10, 13], 0.09, 0.7, 0.2],
  tubiao: ['bell', [13], 0, 0.6, 0.18],
  guaji: ['bell', [8, 10, 13], 0.1, 0.8, 0.17],
  gongxihuode1: ['bell', [8, 10, 13], 0.1, 1, 0.2],
  gongxihuode2: ['bell', [5, 8, 10, 13, 15], 0.1, 1.4, 0.2],
  shengji: ['string', [5, 7, 8, 10], 0.08, 0.9, 0.26],
  shengjie: ['string', [3, 5, 8, 10, 13], 0.09, 1.2, 0.26],
  zhanli: ['string', [8, 10, 13], 0.06, 0.8, 0.22],
  tupo: ['bell', [0, 5, 8, 13], 0.12, 1.6, 0.2],
  pojing: ['bell', [-5, 3, 8, 15], 0.14, 2, 0.2],
  shenbing: ['bell', [18, 15], 0.04, 0.6, 0.14],
  shenbing1: ['bell', [15, 18, 20], 0.05, 0.7, 0.13],
  faqizhiling: ['bell', [10, 15, 18], 0.12, 1.3, 0.15],
  // recruiting
  zhaomu: ['flute', [5, 8], 0.22, 0.45, 0.2],
  zhaomu1: ['flute', [3, 5, 8, 10], 0.16, 0.45, 0.2],
  zhaomu2: ['bell', [5, 8, 10, 13, 15, 18], 0.08, 1.6, 0.17],
  // fights
  tiaozhan: ['drum', [-8, -8, -6], 0.16, 0.5, 0.3],
  fight_begin: ['drum', [-9, -9, -7, -9, -5], 0.13, 0.6, 0.3],
  fight_win: ['string', [5, 8, 10, 8, 13], 0.13, 1.5, 0.28],
  fight_fail: ['string', [5, 3, 2, 0], 0.24, 1.4, 0.24],
  slg: ['drum', [-10, -8, -5], 0.2, 0.6, 0.3],
  slg_loss: ['drum', [-7, -9, -11], 0.2, 0.9, 0.3],
  // mini-games
  dogeFail: ['flute', [7, 5, 2], 0.17, 0.3, 0.2],
  beeAtk: ['breath', [15], 0, 0.22, 0.25],
  beeMove: ['breath', [12], 0, 0.18, 0.15],
  audio_click: ['wood', [10], 0, 0.1, 0.2],
  audio_correct: ['bell', [10, 13, 15], 0.08, 0.8, 0.18],
  audio_countdown: ['wood', [5, 5], 0.25, 0.14, 0.24],
  audio_error: ['wood', [0, -2], 0.12, 0.18, 0.28],
  audio_refresh: ['breath', [13], 0, 0.3, 0.15],
  audio_hint: ['string', [8, 13], 0.12, 0.7, 0.2],
};

const kills = ['shousha', 'shuangsha', 'sansha', 'sisha', 'wusha', 'liusha'];

/** One stroke of the drum more for each enemy. */
const kill = (count: number): Effect => [
  'drum',
  Array.from({ length: count + 1 }, (_, index) => -9 + index),
  0.1,
  0.7,
  0.3,
];

const notes = ([voice, tones, gap, length, gain]: Effect): SoundNotes => ({
  voice,
  notes: run(tones, gap, length, gain),
});

export function effect(name: string): SoundNotes {
  const count = kills.indexOf(name);
  if (count >= 0) return notes(kill(count + 1));
  return notes(effects[name] ?? ['bell', [5 + (hash(name) % 8)], 0, 0.5, 0.14]);
}

/** What the effects of a fight sound like. */
const skillSounds = {
  blade: ['breath', [16, 12], 0.04, 0.18, 0.26],
  thud: ['drum', [-7], 0, 0.3, 0.3],
  crash: ['drum', [-9, -12], 0.07, 0.7, 0.34],
  whoosh: ['breath', [8, 12], 0.08, 0.4, 0.2],
  roar: ['breath', [2, 5, 3], 0.1, 0.6, 0.26],
  thunder: ['drum', [-4, -10, -8, -12], 0.05, 0.6, 0.32],
  glass: ['bell', [20, 17, 22], 0.04, 0.4, 0.12],
  gong: ['bell', [-2], 0, 1.6, 0.26],
  chime: ['bell', [10, 13, 15], 0.09, 0.8, 0.14],
  strum: ['string', [3, 5, 8], 0.04, 0.6, 0.22],
  knock: ['wood', [4, 2], 0.06, 0.14, 0.28],
} satisfies Record<string, Effect>;

export type SkillSound = keyof typeof skillSounds;

const blows: readonly Effect[] = [
  ['breath', [8, 12], 0.08, 0.4, 0.2],
  ['drum', [-7], 0, 0.5, 0.28],
  ['bell', [15, 12], 0.05, 0.6, 0.14],
  ['breath', [5], 0, 0.6, 0.22],
  ['string', [3, 5, 8], 0.04, 0.6, 0.22],
];

/** A skill without a recording has a blow of its own, at a pitch of its own. Kills are called out like skills. */
export function blow(name: string): SoundNotes {
  if (kills.includes(name)) return effect(name);
  if (name in skillSounds) return notes(skillSounds[name as SkillSound]);
  const number = hash(name);
  const [voice, tones, gap, length, gain] = pick(blows, number);
  return notes([voice, tones.map(step => step + ((number >>> 8) % 5)), gap, length, gain]);
}

/** Where a character's voice would be, a few soft tones stand for it. */
export function greeting(name: string): SoundNotes {
  const start = 3 + (hash(name) % 5);
  return {
    voice: 'flute',
    notes: [start, start + 2, start + 1].map((step, index) => ({
      pitch: pitch(step),
      at: index * 0.2,
      length: 0.32,
      gain: 0.12,
    })),
  };
}
