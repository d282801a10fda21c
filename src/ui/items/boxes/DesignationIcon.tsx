import { I18nSprite } from '#core/assets/i18nSprite';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Component, prefab } from '#engine';

/** The plate of a title. Without a title it shows nothing. */
export class DesignationIcon extends Component {
  icon!: I18nSprite;
  id = 0;

  showView(id: number): void {
    this.id = id;
    const title = dal.tploader.designationTpl.getDesignationById(id);
    this.icon.enabled = Boolean(title);
    if (title) this.icon.pathKey = PathConfig.Img_ChengHao.setValues(title.icon());
  }

  protected override start(): void {
    this.showView(this.id);
  }
}

export const designationIcon = prefab(DesignationIcon, f => <I18nSprite bind={f.icon} />);
