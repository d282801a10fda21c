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

/** The picture of a ground like "snow_6", and what drifts over it in that light. */
export function battleground(ground: string): Row<'mapConfig'> {
  const [mood] = ground.split('_');
  return { fightBg: ground, bgEffect: weathers[mood as MoodName], tag2: PLAY };
}
