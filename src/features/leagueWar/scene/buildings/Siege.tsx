import { Box, Component, type Node, prefab, Sprite, tween } from '#engine';
import { mapArt } from '../../art/mapArt';

const FIRES = [
  { x: -46, y: 4 },
  { x: 40, y: -14 },
];
/** Seconds in which the first one leaps up; the others are a little slower. */
const LEAP = 0.17;
const SMOKE = { from: 60, rises: 110, seconds: 1.8 };

/** The fires and the smoke on a building that is fought over. */
export class Siege extends Component {
  fires: Node[] = [];
  smoke!: Node;

  protected override onLoad(): void {
    for (const [index, fire] of this.fires.entries()) {
      const seconds = LEAP * (1 + 0.3 * index);
      tween(fire)
        .to(seconds, { scaleX: 0.92, scaleY: 1.16 }, 'sineInOut')
        .to(seconds, { scaleX: 1.06, scaleY: 0.9 }, 'sineInOut')
        .repeat()
        .start();
    }
    const { from, rises, seconds } = SMOKE;
    tween(this.smoke)
      .to(0, { y: from, scale: 0.6, opacity: 210 })
      .to(seconds, { y: from + rises, scale: 1.7, opacity: 0 })
      .repeat()
      .start();
  }
}

export const siege = prefab(Siege, f => (
  <Box name="Siege" width={0} height={0}>
    <Sprite bindNode={f.smoke} picture={mapArt.smoke()} />
    {FIRES.map(place => (
      <Sprite bindNode={f.fires.each} picture={mapArt.blaze()} anchorY={0} {...place} />
    ))}
  </Box>
));
