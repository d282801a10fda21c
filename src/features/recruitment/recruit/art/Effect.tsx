import type { Props } from '#engine';
import { SpineKit } from '#ui/kit/effect';

/** The skeletons of the bundle "recruit". */
export const EffectPath = {
  LAMP: 'spine/ui/zhaomu/zhaomu',
  ANSWER: 'spine/ui/zhaomu/dongtaidonghua',
  CARD: 'spine/ui/zhaomu/Ka',
  BURST: 'spine/ui/zhaomu/burst',
  GREAT_BURST: 'spine/ui/zhaomu/greatBurst',
  LIGHT: 'spine/ui/zhaomu/guang',
  STARS: 'spine/ui/zhaomu/xingxing',
} as const;

/** One of them, at a point. */
export const Effect = (props: Props<SpineKit>) => <SpineKit bundle="recruit" width={0} height={0} {...props} />;
