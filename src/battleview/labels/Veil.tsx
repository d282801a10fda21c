import { color } from '#art/theme';
import { Shapes } from '#engine';

const SIZE = 3000;

/** Darkens the whole screen behind a banner, and lets touches through. */
export const Veil = () => (
  <Shapes shapes={[{ kind: 'box', fill: color.nightDeep, fillOpacity: 0.7 }]} width={SIZE} height={SIZE} />
);
