import { piece } from '#art/pieces';
import { color } from '#art/theme';
import { Locale } from '#core/text/Locale';
import { Box, Button, type Label, type Node, prefab, Sprite, stopTweens, tween } from '#engine';
import { EMenuFrameTabType } from '#enums';
import { guideSpot, tabSpot } from '#ui/guide';
import { RedDot, Title } from '#ui/kit/look';
import { tellLocked } from '#ui/kit/nav';
import type { RedPointComponent } from '#ui/kit/RedPointComponent';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { tabIcon } from '../art/tabIcons';
import type { TabConfig } from './MenuFrameTabConfigList';
import type { MenuFrameTabList } from './MenuFrameTabList';

export const TAB_HEIGHT = 108;
const RESTING = { y: 14, scale: 0.84 };
const RAISED = { y: 28, scale: 1.08 };
const RISE_SECONDS = 0.18;
const QUIET_CAPTION = 0xb9c7c2;
const LOCKED_OPACITY = 130;

/** One button of the tab bar. */
export class MenuFrameTab extends UIBasePanel {
  /** These two hold the marks of the selected tab, which all tabs share. */
  bgNode!: Node;
  spineNode!: Node;
  button!: Node;
  icon!: Sprite;
  caption!: Label;
  lock!: Node;
  redDot!: RedPointComponent;
  private _config!: TabConfig;
  private _tabList!: MenuFrameTabList;
  private _isOpen = true;

  get config(): TabConfig {
    return this._config;
  }

  updateConfig(config: TabConfig, tabList: MenuFrameTabList, isSelected: boolean): void {
    this._config = config;
    this._tabList = tabList;
    this.node.name = `Tab_${EMenuFrameTabType[config.tabType]}`;
    this.caption.text = Locale(config.name);
    this.redDot.updateTypeList(config.badgeCustomKey);
    this.selectItem(isSelected);
    guideSpot(this, tabSpot(config.tabType), () => this._isOpen && this.button);
  }

  unlockItem(isOpen: boolean): void {
    this._isOpen = isOpen;
    this.lock.active = !isOpen;
    this.redDot.node.active = isOpen;
    this.icon.grayscale = !isOpen;
    for (const { node } of [this.icon, this.caption]) node.opacity = isOpen ? 255 : LOCKED_OPACITY;
  }

  selectItem(isSelected: boolean): void {
    const { icon, _config: config } = this;
    icon.picture = tabIcon(isSelected ? config.selectedIcon : config.normalIcon);
    this.caption.color = isSelected ? color.goldLight : QUIET_CAPTION;
    stopTweens(icon.node);
    tween(icon.node)
      .to(RISE_SECONDS, isSelected ? RAISED : RESTING, 'backOut')
      .start();
  }

  onClick_BtnTab(): void {
    const { tabType, systemId, onlyClick } = this._config;
    if (!this._isOpen) tellLocked(systemId);
    else if (onlyClick) this._tabList.clickItem(tabType);
    else this._tabList.selectItem(tabType);
  }
}

export const menuFrameTab = prefab(MenuFrameTab, f => (
  <Box grow={1} height={TAB_HEIGHT}>
    <Box bindNode={f.bgNode} />
    <Box bindNode={f.spineNode} />
    <Box name="BtnTab" bindNode={f.button} left={8} right={8} top={0} bottom={0} add={<Button />}>
      <Sprite bind={f.icon} width={84} height={84} {...RESTING} />
      <Title bind={f.caption} size="body" wrap={false} outlineColor={color.nightDeep} outlineWidth={4} y={-35} />
      <Sprite bindNode={f.lock} path={piece.mark.lock_gold} width={24} x={20} y={-4} active={false} />
      <RedDot bind={f.redDot} right={2} top={4} />
    </Box>
  </Box>
));
