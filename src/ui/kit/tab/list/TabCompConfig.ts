import type { AnyPrefab, Color, Picture } from '#engine';
import { ESoundType } from '../../ESoundType';

/** The settings of a tab. Everything but the key may be left out. */
export type TabCompOptions = Pick<TabCompConfig, 'key'> & Partial<Omit<TabCompConfig, 'destroy'>>;

/**
 * One tab of a `TabListComp`. A screen may change it in place; the tab shows it after `updateTabComp` or
 * `updateItemList`.
 */
export class TabCompConfig {
  /** Tells the tabs of a list apart; "-10000" is taken. */
  key = '';
  /** A text that begins with "#" is a language key. */
  text = '';
  /** Lower ones stand first, equal ones as they are listed. */
  sort = 0;

  normalIconSF: Picture | undefined;
  normalIconPath = '';
  isI18NormalIcon = true;
  selectIconSF: Picture | undefined;
  selectIconPath = '';
  isI18SelectIcon = true;
  normalBgSF: Picture | undefined;
  normalBgPath = '';
  isI18NormalBg = true;
  selectBgSF: Picture | undefined;
  selectBgPath = '';
  isI18SelectBg = true;

  /** The labels take the two colours below; else they keep their own. */
  isChangeText = false;
  normalTextColor: Color = 0x000000;
  selectTextColor: Color = 0x000000;

  /** The tab's own panel. */
  contentPrefab: AnyPrefab | undefined;
  /** The path of that panel, in place of the prefab: its bundle, a slash, and the path there. */
  contentPrePath = '';

  /** Any of them lights the tab's red dot. */
  redPointTypeList: readonly string[] = [];
  /** Whether the tab can be selected. If not, it is grey and locked, and a tap asks the list's owner to say why. */
  interactable = true;
  visible = true;
  /** Taps are reported and select nothing. */
  onlyClick = false;
  /** The function of the game that must be open; 0 for none. */
  functionId = 0;
  /** Whether that function is open. The tab finds out each time it is shown anew. */
  isOpen = true;
  soundUrl = ESoundType.YEQIAN;

  constructor(options: Partial<TabCompOptions> = {}) {
    Object.assign(this, options);
  }

  destroy(): void {
    this.normalIconSF = undefined;
    this.selectIconSF = undefined;
    this.contentPrefab = undefined;
  }
}
