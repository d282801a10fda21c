import type { WeatherKind } from '#art/effects';
import { PLAY } from '#art/effects/layers';
import type { MoodName } from '#art/scenes/moods';
import type { Row } from '../compiler/Feature';

const weathers: Readonly<Record<MoodName, WeatherKind>> = {
  dawn: 'mist',
  spring: 'petals',
  autumn: 'leaves',
  snow: 'snow',
  night: 'fireflies',
  fire: 'embers',
  spirit: 'mist',
};

/** What drifts over the grounds that have a name of their own. */
const airs: Readonly<Record<string, WeatherKind>> = {
  bamboo: 'leaves',
};

/** The picture of a ground, and what drifts over it: one with a name, or a terrace in some light, such as "snow_6". */
export function battleground(ground: string): Row<'mapConfig'> {
  const [mood] = ground.split('_');
  return { fightBg: ground, bgEffect: airs[ground] ?? weathers[mood as MoodName], tag2: PLAY };
}
