import { textSize } from '#art/theme';
import { dal } from '#core/dal';
import { Locale, LocaleDesc, LocaleFormat } from '#core/text/Locale';
import { Column, type Label, Nested, prefab, RichText } from '#engine';
import type { EraPopUpRole, EraPopUps } from '#protocol/eraV2';
import { roleIcon } from '#roles/views/roleIcon';
import { Icon, type ItemIcon } from '#ui/items/icon';
import { Popup } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { type PowerBadge, powerBadge } from '#ui/people/PowerBadge';
import { LENT_ROLE, RoleNews } from '../rules';

/** The id of a description. */
const TITLE = 500007;

/** The news describes a lent role itself; of an own one the role model knows better. */
function described(role: EraPopUpRole): EraPopUpRole | undefined {
  if (role.id === LENT_ROLE) return role;
  const own = dal.role.getRoleInfo(role.id);
  if (!own) console.warn('后端发的数据错误：', role.id);
  return own && { id: role.id, tId: own.id, power: own.power, quality: own.quality, level: own.level };
}

/** Tells of a role that is back, or has joined. */
export class EraSpaceTimeDropsWindow extends UIBaseWindow<EraPopUps> {
  title!: Label;
  roleIcon!: ItemIcon;
  powerText!: PowerBadge;
  contentText!: RichText;

  protected override initView(): void {
    const { role: told, type } = this.initData;
    this.title.text = Locale(TITLE);
    const role = told && described(told);
    if (!role) return;
    const row = dal.tploader.roleTpl.getRoleTpl(role.tId);
    if (!row) {
      console.warn('配置表t_s_role错误：', role.tId);
      return;
    }
    this.roleIcon.updateView(roleIcon(role.tId, { quality: role.quality, level: role.level }));
    this.powerText.show(role.power);
    const words = LocaleFormat(
      type === RoleNews.REVIVED ? 'era.relive.onec' : 'era.relive.add',
      LocaleDesc(row.name()),
    );
    this.contentText.text = `<color=#495379>${words}</color>`;
  }
}

export default prefab(EraSpaceTimeDropsWindow, f => (
  <Popup bindTitle={f.title}>
    <Column align="center" gap={12}>
      <Icon bind={f.roleIcon} />
      <Nested of={powerBadge} bind={f.powerText} />
    </Column>
    <RichText bind={f.contentText} fontSize={textSize.body} align="center" />
  </Popup>
));
