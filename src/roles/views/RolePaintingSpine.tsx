import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Box, Component, engine, prefab } from '#engine';
import { ESpineBundleNameType, SuperSpineKit } from '#ui/kit/effect';

const DARK = 0x969696;
const LIGHT = 0xffffff;

/** A role's whole figure, 250 high, with its feet at the node. The node is the caller's to scale, move or mirror. */
export class RolePaintingSpine extends Component {
  roleSpine!: SuperSpineKit;
  private _roleId = 0;
  private _animation = '';

  /** Takes the id of a role's row, or a picture's number. The figure before stays until this one is there. */
  async updateSpine(roleId: number, animation = ''): Promise<void> {
    if (roleId === this._roleId && animation === this._animation) return;
    this._roleId = roleId;
    this._animation = animation;
    const row = dal.tploader.roleTpl.getRoleTpl(roleId);
    const path = PathConfig.getRolePainting(row?.image() ?? roleId);
    const loaded = engine.assets.load('skeleton', this.roleSpine.bundle, path);
    const data = await engine.standstill.awaitContent(this.node, loaded);
    if (!this.isValid || roleId !== this._roleId || animation !== this._animation) return;
    if (!data) {
      // Forgotten, so that it can be asked for again.
      this._roleId = 0;
      return;
    }
    const place = row?.posRolePaint();
    Object.assign(this.roleSpine.node, { x: place?.x() ?? 0, y: place?.y() ?? 0, scale: place?.scale() || 1 });
    const shown = this.roleSpine.updateSpinePath(path);
    this.roleSpine.setAnimation(0, animation || Object.keys(data.animations)[0], true);
    await shown;
  }

  setBlackSpine(isDark: boolean): void {
    this.roleSpine.skeleton.tint = isDark ? DARK : LIGHT;
  }
}

export const rolePaintingSpine = prefab(RolePaintingSpine, f => (
  <Box width={0} height={0}>
    <SuperSpineKit bind={f.roleSpine} bundle={ESpineBundleNameType.ROLE_PORTRAIT} floating={true} />
  </Box>
));
