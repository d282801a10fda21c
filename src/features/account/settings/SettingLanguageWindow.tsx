import { Configure } from '#core/settings/Configure';
import { UserDefault } from '#core/storage/UserDefault';
import { enumConvertList } from '#core/util/enumConvertList';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { type AnyPrefab, Button, Column, type Node, prefab } from '#engine';
import { ELangType } from '#enums';
import { Popup, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';
import { noteNewLanguage } from '../newLanguage';
import { SettingLanguageItem, settingLanguageItem } from './SettingLanguageItem';

/** Changes the language; the game starts anew with the other one. */
export class SettingLanguageWindow extends UIBaseWindow {
  itemPar!: Node;
  itemPre: AnyPrefab = settingLanguageItem;
  private _lang = ELangType.CN;

  checkIsSelect(lang: ELangType): boolean {
    return lang === this._lang;
  }

  protected override start(): void {
    this._lang = Configure.i18n;
    this.build();
  }

  private build(): void {
    const languages = enumConvertList(ELangType, ELangType.NONE);
    UpdateLayoutItemList(this.itemPar, this.itemPre, languages, (node, lang) => {
      node.getComponent(SettingLanguageItem)!.updateView(lang, this);
      node.getComponent(Button)!.onClick = () => this.choose(lang);
    });
  }

  private choose(lang: ELangType): void {
    if (this.checkIsSelect(lang)) return;
    this._lang = lang;
    UserDefault.setNumberForKey('langType', lang);
    noteNewLanguage();
    this.build();
    WindowKit.instance.restart();
  }
}

export default prefab(SettingLanguageWindow, f => (
  <Popup title="#setting.language">
    <Column bindNode={f.itemPar} gap={12} />
    <Text text="#setting.languageHint" size="small" tone="soft" align="center" />
  </Popup>
));
