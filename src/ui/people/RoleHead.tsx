import { color } from '#art/theme';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Component, prefab, Shapes, Sprite } from '#engine';

/** The small head of an owned role, on the icon of what it wears. */
export class RoleHead extends Component {
  headIcon!: Sprite;

  updateView(instanceId: number | undefined): void {
    if (!instanceId) return;
    const role = dal.role.getRoleInfo(instanceId);
    if (!role) console.warn('RoleHead找不到仙灵', instanceId);
    else if (!role.tpl) console.warn('RoleHead找不到仙灵模板');
    else this.headIcon.path = PathConfig.Img_Head.setValues(role.tpl.image());
  }
}

export const roleHead = prefab(RoleHead, f => (
  <Shapes
    shapes={[{ kind: 'box', radius: 5, fill: color.goldLight, stroke: color.nightDeep, strokeWidth: 1.5 }]}
    width={42}
    height={42}
  >
    <Sprite bind={f.headIcon} width={36} height={36} />
  </Shapes>
));
