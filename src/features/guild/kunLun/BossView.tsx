import type { tpl } from '#config/schema';
import { PathConfig } from '#core/PathConfig';
import { LocaleDesc, LocaleFormat } from '#core/text/Locale';
import { Component, Fill, type Label, Nested, prefab, Sprite, stopTweens, tween } from '#engine';
import { type RolePaintingSpine, rolePaintingSpine } from '#roles/views';
import { CostRow, Title } from '#ui/kit/look';
import { type BossStars, bossStars } from './BossStars';
import { shownUnitOf } from './boss';

const FADE = { seconds: 0.5, pause: 0.2 };

/** The selected boss in front of its cave, with its name and stars. */
export class BossView extends Component {
  painting!: RolePaintingSpine;
  camp!: Sprite;
  bossName!: Label;
  stars!: BossStars;
  private _roleId = 0;
  private _motion = '';

  /** Whichever is shown sleeps until one is woken. */
  rest(isAsleep: boolean): void {
    this._motion = isAsleep ? 'asleep' : 'stand';
    if (this._roleId > 0) this.painting.updateSpine(this._roleId, this._motion);
  }

  show(boss: tpl.KunLunTpl, fades: boolean): void {
    const { npc, role } = shownUnitOf(boss);
    const { node } = this.painting;
    const change = () => {
      this._roleId = npc.roleId();
      this.painting.updateSpine(this._roleId, this._motion);
    };
    this.camp.path = PathConfig.Img_campIcon.setValues(npc.camp());
    this.bossName.text = LocaleDesc(role?.name()) + LocaleFormat('kunLun_3', npc.level());
    stopTweens(node);
    if (fades) {
      tween(node)
        .to(FADE.seconds, { opacity: 0 })
        .call(change)
        .delay(FADE.pause)
        .to(FADE.seconds, { opacity: 255 })
        .start();
    } else {
      node.opacity = 255;
      change();
    }
  }
}

export const bossView = prefab(BossView, f => (
  <Fill>
    <Nested of={rolePaintingSpine} bind={f.painting} y={-150} scale={0.8} />
    <CostRow left={0} top={0} height={48}>
      <Sprite bind={f.camp} width={40} height={40} />
      <Title name="BossName" bind={f.bossName} size="body" tone="light" wrap={false} />
    </CostRow>
    <Nested of={bossStars} bind={f.stars} y={-158} scale={1.8} />
  </Fill>
));
