import { Locale } from '#core/text/Locale';
import { Box, Button, Component, type Label, type Node, prefab, Sprite } from '#engine';
import { SpineKit } from '#ui/kit/effect';
import { bob } from '#ui/kit/effect/bob';
import { outlined, Title } from '#ui/kit/look';
import { art } from '../art';
import { BOWL } from '../art/bowl';
import { BUNDLE, SMOKE_SKELETON } from '../art/puppets';
import { bowlNameKey, pools } from '../pools';

const NAME_HEIGHT = 56;
const RESTING_SCALE = 0.8;

/** A pool's bowl on the altar. The chosen one smokes. */
export class BowlButton extends Component {
  button!: Button;
  bowl!: Sprite;
  glow!: Sprite;
  smoke!: SpineKit;
  arrow!: Node;
  label!: Label;

  setUp(index: number, onClick: () => void): void {
    this.node.name = String(index);
    this.bowl.picture = art.bowl(index);
    this.glow.picture = art.ball(index);
    this.smoke.animation = pools[index].animation;
    this.label.text = Locale(bowlNameKey(index));
    this.button.onClick = onClick;
    bob(this.arrow, 10, 1);
  }

  showChosen(isChosen: boolean): void {
    for (const node of [this.glow.node, this.smoke.node, this.arrow]) node.active = isChosen;
    this.bowl.node.scale = isChosen ? 1 : RESTING_SCALE;
    this.label.node.opacity = isChosen ? 255 : 170;
  }
}

export const bowlButton = prefab(BowlButton, f => (
  <Box width={180} height={BOWL.height + NAME_HEIGHT} add={<Button bind={f.button} />}>
    <Sprite bind={f.glow} width={240} height={240} y={0} />
    <Sprite bind={f.bowl} {...BOWL} anchorY={0} y={(NAME_HEIGHT - BOWL.height) / 2} />
    <SpineKit bind={f.smoke} bundle={BUNDLE} path={SMOKE_SKELETON} isLoop={true} width={0} height={0} y={66} />
    <Sprite name="arrow" bindNode={f.arrow} picture={art.arrow()} y={92} />
    <Title bind={f.label} size="heading" tone="light" {...outlined} centerX={0} bottom={2} />
  </Box>
));
