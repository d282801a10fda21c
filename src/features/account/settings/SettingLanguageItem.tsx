import { piece } from '#art/pieces';
import { textSize } from '#art/theme';
import { Locale } from '#core/text/Locale';
import { Button, Component, Label, prefab, Row, Sprite } from '#engine';
import { ELangType } from '#enums';

const names: { readonly [Lang in ELangType]?: string } = {
  [ELangType.CN]: 'setting_game_112',
  [ELangType.TW]: 'setting_game_113',
};

/** The look of a row: first for the chosen language, then for the others. */
const bgSFs = [piece.row.selected, piece.row.plain] as const;
const selectSFs = [piece.control.check_on, piece.control.check] as const;
const colors = [0x874e00, 0x3f4f5c] as const;

/** Knows which language is chosen. */
interface LanguageOwner {
  checkIsSelect(lang: ELangType): boolean;
}

export class SettingLanguageItem extends Component {
  bg!: Sprite;
  select!: Sprite;
  des!: Label;

  updateView(lang: ELangType, owner: LanguageOwner): void {
    const look = owner.checkIsSelect(lang) ? 0 : 1;
    this.des.text = Locale(names[lang] ?? '');
    this.des.color = colors[look];
    this.bg.path = bgSFs[look];
    this.select.path = selectSFs[look];
  }
}

export const settingLanguageItem = prefab(SettingLanguageItem, f => (
  <Row height={84} gap={18} padding={[0, 26, 4, 26]} add={[<Sprite bind={f.bg} path={bgSFs[1]} />, <Button />]}>
    <Label bind={f.des} fontSize={textSize.heading} grow={1} />
    <Sprite bind={f.select} path={selectSFs[1]} />
  </Row>
));
