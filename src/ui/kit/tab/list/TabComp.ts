import { i18nSprite } from '#core/assets/i18nSprite';
import { dal } from '#core/dal';
import { Translate } from '#core/text/Locale';
import { Button, Component, Label, type Node, type Picture, Sprite } from '#engine';
import { isFunctionOpen, tellLocked } from '../../nav/functions';
import { playSound } from '../../playSound';
import { RedPointComponent } from '../../RedPointComponent';
import type { TabCompConfig } from './TabCompConfig';
import type { TabListComp } from './TabListComp';

/**
 * One tab of a `TabListComp`, on the root of the list's tab prefab. It finds its parts by their names: "NormalNode" and
 * "SelectedNode" with "NormalIcon", "NormalLabel", "SelectedIcon" and "SelectedLabel" in them or in a "Layout" there,
 * "LockNode" and "RedPointComponent" beside them or in "NormalNode". Any of them may be missing.
 */
export class TabComp extends Component {
  static override readonly needs = [Button];

  private _config!: TabCompConfig;
  private _tabListComp!: TabListComp;
  private _isSelected = false;

  get config(): TabCompConfig {
    return this._config;
  }

  get tabListComp(): TabListComp {
    return this._tabListComp;
  }

  /** Shows a record. A subclass calls this one first, then shows what it adds. */
  initView(config: TabCompConfig, tabListComp: TabListComp): void {
    this._config = config;
    this._tabListComp = tabListComp;
    const button = this.getComponent(Button)!;
    button.taps = 'choice';
    button.onClick = () => this.handleClick();
    this.showPictures(config);
    this.showTexts(config);
    this.setRedPointKeys(config.redPointTypeList);
    const { node } = this;
    node.active = config.visible;
    node.grayscale = !config.interactable;
    const lock = this.part('LockNode');
    if (lock) lock.active = !config.interactable;
    if (config.functionId > 0) {
      config.isOpen = isFunctionOpen(config.functionId);
      if (dal.tplLoadReady) node.grayscale = !config.isOpen;
    }
    this.showRedPoint();
  }

  selectItem(isSelected: boolean): void {
    this._isSelected = isSelected;
    const { normal, selected } = this;
    if (normal) normal.active = !isSelected;
    if (selected) selected.active = isSelected;
    this.showRedPoint();
  }

  private get normal(): Node | undefined {
    return this.node.getChildByName('NormalNode');
  }

  private get selected(): Node | undefined {
    return this.node.getChildByName('SelectedNode');
  }

  private get redPoint(): RedPointComponent | undefined {
    return this.part('RedPointComponent')?.getComponent(RedPointComponent);
  }

  private part(name: string): Node | undefined {
    return this.node.getChildByName(name) ?? this.normal?.getChildByName(name);
  }

  private showPictures(config: TabCompConfig): void {
    const { normal, selected } = this;
    show(normal, config.normalBgSF, config.normalBgPath, config.isI18NormalBg);
    show(selected, config.selectBgSF, config.selectBgPath, config.isI18SelectBg);
    show(inside(normal, 'NormalIcon'), config.normalIconSF, config.normalIconPath, config.isI18NormalIcon);
    show(inside(selected, 'SelectedIcon'), config.selectIconSF, config.selectIconPath, config.isI18SelectIcon);
  }

  private showTexts(config: TabCompConfig): void {
    const labels = [
      [inside(this.normal, 'NormalLabel'), config.normalTextColor],
      [inside(this.selected, 'SelectedLabel'), config.selectTextColor],
    ] as const;
    for (const [node, color] of labels) {
      const label = node?.getComponent(Label);
      if (!label) continue;
      label.text = Translate(config.text);
      if (config.isChangeText) label.color = color;
    }
  }

  private setRedPointKeys(keys: readonly string[]): void {
    const { redPoint } = this;
    if (!redPoint) return;
    if (redPoint.isDefaultShow) redPoint.isDefaultShow = false;
    redPoint.updateTypeList(keys);
  }

  /** Hides the red dot of a tab that is selected or cannot be opened. On all others its keys decide. */
  private showRedPoint(): void {
    const { redPoint, _config: config } = this;
    if (redPoint) redPoint.node.active = !this._isSelected && config.interactable && config.isOpen;
  }

  private handleClick(): void {
    const { _config: config, _tabListComp: list } = this;
    if (!config.isOpen) {
      tellLocked(config.functionId);
      return;
    }
    playSound(config.soundUrl);
    if (!config.interactable) list.lockTipsCallBack(config.key);
    else if (config.onlyClick) list.clickCallBack(config.key);
    else list.selectedKey = config.key;
  }
}

const inside = (state: Node | undefined, name: string): Node | undefined =>
  state?.getChildByName(name) ?? state?.getChildByPath(`Layout/${name}`);

/** A picture goes before a path; without either, the prefab's own one stays. */
function show(node: Node | undefined, picture: Picture | undefined, path: string, isI18n: boolean): void {
  const sprite = node?.getComponent(Sprite);
  if (!sprite) return;
  if (picture) {
    sprite.picture = picture;
  } else if (path && sprite instanceof i18nSprite) {
    sprite.isI18n = isI18n;
    sprite.pathKey = path;
  }
}
