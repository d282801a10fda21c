/*
 * Edits the stored settings of one grid. updateView copies them from storage into the boxes and
 * the list, and edits go back only with a save, which writes them all and closes the panel. The
 * attribute list holds either saved values or the role's own for its level; as long as no entry
 * differs from the latter, followBoxes fills it anew when the level changes. updateView has to run
 * first, since the other methods work on the grid that it stores.
 */
import { space } from '#art/theme';
import { BattleConfig } from '#battle/sim/BattleConfig';
import { attrList, indexToAttrType } from '#battle/sim/battleAttributes';
import { AttrInfo } from '#config/values/AttrInfo';
import { dal } from '#core/dal';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { Column, type EditBox, Fill, type Label, Nested, type Node, prefab, Row, type Toggle } from '#engine';
import { EAttributeType } from '#enums';
import { getQualityMax, getRoleMaxLevel } from '#roles/levels';
import { createIRoleInfo, RoleInfo } from '#roles/records';
import { ListView } from '#ui/kit/list';
import { Shade, Sheet, SmallButton, SmallPrimaryButton, Switch, Text } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { WindowKit } from '#ui/kit/WindowKit';
import { halt } from '../pause/halt';
import { attributeItem } from './BattlePauseAttributeItem';
import { isValidSkillText } from './extraSkills';
import { Field, FieldButton, Line, limitBox } from './fields';
import { limits } from './limits';
import { ownAttributes } from './previewFight';
import { type RoleSummary, roleSummary } from './RoleSummary';
import { idOnGrid, readGrid, resetAllGrids, resetGrid, writeGrid } from './storage';

/** The settings that are a single number. Each has a box of the same name. */
const NUMBERS = ['roleLevel', 'weaponId', 'weaponLevel', 'angerNum', 'nowHp', 'scale'] as const;

/** All settings of one grid, over the pause window. */
export class BattlePauseAttributeWindow extends UIBasePanel {
  gridLabel!: Label;
  summary!: RoleSummary;
  roleRows!: Node;
  angerRow!: Node;
  skillRows!: Node;
  roleLevel!: EditBox;
  weaponId!: EditBox;
  weaponLevel!: EditBox;
  angerNum!: EditBox;
  nowHp!: EditBox;
  scale!: EditBox;
  hasSkillAttrToggle!: Toggle;
  skillEditBox!: EditBox;
  listView!: ListView<AttrInfo, number>;
  private _posIndex = 0;
  /**
   * Holds every position, also those that the list view hides, because saved values go by index.
   */
  private _attrInfoList: AttrInfo[] = [];
  /** The level whose own attributes the list shows; none once a designer has saved others. */
  private _listedLevel: number | undefined;

  updateView(grid: number): void {
    const settings = readGrid(grid);
    // Stored before the rest, since role, attributesAt and followBoxes all depend on it.
    this._posIndex = grid;
    this.gridLabel.text = LocaleFormat('preview.grid', idOnGrid(grid), grid);
    this.roleRows.active = BattleConfig.isRoleGrid(grid);
    this.angerRow.active = !BattleConfig.isBuffSpellGrid(grid);
    this.skillRows.active = !BattleConfig.isJoinSpellGrid(grid);
    for (const name of NUMBERS) {
      this[name].text = String(settings[name]);
      limitBox(this[name], limits[name], () => this.followBoxes());
    }
    this.hasSkillAttrToggle.isOn = settings.hasSkillAttr;
    this.skillEditBox.text = settings.extraSkillStr;
    // A saved list has no level to follow, so it is never taken for untouched and is saved again
    // as a list.
    this._listedLevel = settings.attrList ? undefined : settings.roleLevel;
    this.listAttributes(settings.attrList ?? this.attributesAt(settings.roleLevel));
    this.followBoxes();
  }

  onClick_BtnMaxLevel(): void {
    const row = this.role?.tpl;
    if (!row) return;
    this.roleLevel.text = String(getRoleMaxLevel(getQualityMax(row.qualityMax())));
    this.followBoxes();
  }

  onClick_BtnSave(): void {
    const extraSkillStr = this.skillEditBox.text;
    // A bad text blocks the whole save. The box is emptied so that the placeholder with the
    // message can be seen, and the panel stays open.
    if (!isValidSkillText(extraSkillStr)) {
      this.skillEditBox.text = '';
      this.skillEditBox.placeholder = Locale('preview.badSkills');
      return;
    }
    // An untouched list is stored as undefined, so that the grid keeps following its level: saved
    // at level 10 and later set to 20, it shows the values of 20.
    writeGrid(this._posIndex, {
      roleLevel: this.numberOf('roleLevel'),
      weaponId: this.numberOf('weaponId'),
      weaponLevel: this.numberOf('weaponLevel'),
      angerNum: this.numberOf('angerNum'),
      nowHp: this.numberOf('nowHp'),
      scale: this.numberOf('scale'),
      hasSkillAttr: this.hasSkillAttrToggle.isOn,
      attrList: this.isListUntouched ? undefined : this._attrInfoList.map(({ value }) => value),
      extraSkillStr,
    });
    // Triggered after the write, so that listeners find the new settings in storage.
    dal.battle.evtBattleRoleItemChange.trigger(this._posIndex);
    this.node.destroy();
  }

  onClick_BtnReset(): void {
    resetGrid(this._posIndex);
    this.updateView(this._posIndex);
  }

  onClick_BtnResetAll(): void {
    resetAllGrids();
    // The pause window lifts the halt only when it closes; here that is done before the restart.
    halt(false);
    WindowKit.instance.restart();
  }

  onClick_BtnClose(): void {
    this.node.destroy();
  }

  private numberOf(name: (typeof NUMBERS)[number]): number {
    // Goes through the limits at each reading, so what is used and saved is the limited number and
    // not the raw text.
    return limits[name](this[name].text);
  }

  private get role(): RoleInfo | undefined {
    // Undefined for a grid that holds no role and for an id that the role table does not know.
    // Made anew at each access, with the level that is in the box at that moment.
    const id = idOnGrid(this._posIndex);
    if (!BattleConfig.isRoleGrid(this._posIndex) || !dal.tploader.roleTpl.getRoleTpl(id)) return undefined;
    return new RoleInfo(createIRoleInfo({ id, level: this.numberOf('roleLevel') }));
  }

  private get isListUntouched(): boolean {
    // Compares at the level that was listed, not at the one in the box. If level 10 is listed and
    // the box now says 20, values equal to those of level 10 still count as untouched. So does an
    // entry that was changed and then typed back.
    if (this._listedLevel === undefined) return false;
    return this.attributesAt(this._listedLevel).every((value, index) => value === this._attrInfoList[index].value);
  }

  private attributesAt(level: number): number[] {
    return this.role ? ownAttributes(this.role.id, level) : attrList(new Map());
  }

  /** Attributes that nobody has set grow with the level. */
  private followBoxes(): void {
    this.summary.updateView(this.role, this.numberOf('weaponId'), this.numberOf('weaponLevel'));
    if (!this.isListUntouched) return;
    // Has to move on together with the list, or the next comparison would take the new values for
    // a designer's.
    this._listedLevel = this.numberOf('roleLevel');
    this.listAttributes(this.attributesAt(this._listedLevel));
  }

  private listAttributes(values: readonly number[]): void {
    const { NONE } = EAttributeType;
    // A position without a type becomes NONE and stays in the full list. With values 5, 7, 9 and
    // no type at index 1, two rows are seen, but a changed list is saved with all three.
    this._attrInfoList = values.map((value, index) => new AttrInfo(indexToAttrType(index) ?? NONE, value, index));
    const listed = this._attrInfoList.filter(({ id }) => id !== NONE);
    this.listView.InitWithNum(listed.length, listed, this._posIndex);
  }
}

export const attributeWindow = prefab(BattlePauseAttributeWindow, f => (
  <Fill>
    <Shade />
    <Sheet title="#preview.set" width={624} height={1080} gap={space.tight}>
      <Text bind={f.gridLabel} size="small" bold={true} />
      <Nested of={roleSummary} bind={f.summary} />
      <Column bindNode={f.roleRows} gap={2}>
        <Line text="#preview.level">
          <FieldButton name="BtnMaxLevel" text="#preview.maxLevel" width={120} />
          <Field name="Level" bind={f.roleLevel} />
        </Line>
        <Line text="#preview.weapon">
          <Field name="WeaponId" bind={f.weaponId} />
          <Field name="WeaponLevel" bind={f.weaponLevel} />
        </Line>
        <Line text="#preview.nowHp">
          <Field name="NowHp" bind={f.nowHp} />
        </Line>
        <Line text="#preview.skillAttr">
          <Switch name="ToggleSkillAttr" bind={f.hasSkillAttrToggle} />
          <Text text="#preview.scale" size="tiny" align="right" width={160} />
          <Field name="Scale" bind={f.scale} />
        </Line>
      </Column>
      <Line bindNode={f.angerRow} text="#preview.startAnger">
        <Field name="Anger" bind={f.angerNum} />
      </Line>
      <Column bindNode={f.skillRows} gap={2}>
        <Text text="#preview.extraSkills" fontSize={14} tone="soft" />
        <Field name="ExtraSkills" bind={f.skillEditBox} width={524} />
      </Column>
      <ListView name="Attributes" bind={f.listView} m_CellGameObject={attributeItem} grow={1} />
      <Row gap={space.small} justify="center">
        <SmallButton name="BtnResetAll" text="#preview.resetAll" />
        <SmallButton name="BtnReset" text="#preview.reset" />
        <SmallPrimaryButton name="BtnSave" text="#preview.save" />
      </Row>
    </Sheet>
  </Fill>
));
