/*
 * Shows one grid of the next preview fight and lets a designer change who stands on it. An id
 * typed into the box goes through takeId into storage, and updateViewItem then draws the item from
 * storage again. The set button opens the attribute editor for the same grid. updateView must come
 * first, since it supplies the grid and the window that the rest relies on.
 */
import { BattleConfig } from '#battle/sim/BattleConfig';
import { dal } from '#core/dal';
import { FormatPower } from '#core/text/FormatCommonNum';
import { LocaleDesc, LocaleFormat } from '#core/text/Locale';
import { type EditBox, type Label, type Node, prefab, Row, type Toggle } from '#engine';
import { Inset, Switch, Text } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { attributeWindow } from './BattlePauseAttributeWindow';
import { Field, FieldButton } from './fields';
import { importNpc } from './importRoles';
import { limits } from './limits';
import { idOnGrid, putOnGrid, readGrid, writeGrid } from './storage';

/** One grid of the workbench: who stands there next time, and how its fighter of now is doing. */
export class BattlePauseFormationItem extends UIBasePanel {
  nameLabel!: Label;
  editBox!: EditBox;
  npcRow!: Node;
  npcToggle!: Toggle;
  stateLabel!: Label;
  private _window!: Node;
  private _grid = 0;

  /** The editor of its settings opens over `window`. */
  updateView(window: Node, grid: number): void {
    this._window = window;
    this._grid = grid;
    this.node.name = `Grid${grid}`;
    this.npcRow.active = BattleConfig.isRoleGrid(grid);
    this.editBox.onEnd = ({ text }) => this.takeId(limits.id(text));
    this.updateViewItem();
  }

  onClick_BtnSet(): void {
    const editor = attributeWindow.make();
    // Added to the window and not to this item, so that it lies over the whole of it.
    this._window.addChild(editor.node);
    editor.updateView(this._grid);
  }

  /** Another role does not inherit the attributes of the one before. */
  private takeId(id: number): void {
    const { _grid: grid } = this;
    if (this.npcToggle.isOn) {
      // Runs even for the id that is already there. The switch goes off afterwards, so the next id
      // is taken as a plain one.
      importNpc(grid, id);
      this.npcToggle.isOn = false;
    } else if (id !== idOnGrid(grid)) {
      putOnGrid(grid, id);
      // Reached only for a different id, so typing the same one again leaves its settings alone.
      // Level, weapon and the others are carried over.
      writeGrid(grid, { ...readGrid(grid), attrList: undefined, extraSkillStr: '' });
    }
    this.updateViewItem();
  }

  private updateViewItem(): void {
    const { _grid: grid } = this;
    const { roleTpl, roleSpellTpl } = dal.tploader;
    const id = idOnGrid(grid);
    // The number names a role on a role grid and a spell on the others, so each kind has its own
    // table.
    const row = BattleConfig.isRoleGrid(grid) ? roleTpl.getRoleTpl(id) : roleSpellTpl.getRoleSkillTpl(id);
    const fighter = dal.battle.battleInfo?.getRoleInfo(grid);
    this.editBox.text = id > 0 ? String(id) : '';
    this.nameLabel.text = `[${grid}] ${LocaleDesc(row?.name())}`;
    // Tells of the running fight, so it may be about another role than the id in the box.
    this.stateLabel.text = fighter
      ? LocaleFormat('preview.state', fighter.anger, FormatPower(fighter.hp), FormatPower(fighter.shieldNum))
      : '';
  }
}

export const formationItem = prefab(BattlePauseFormationItem, f => (
  <Inset width={258} gap={2} padding={10}>
    <Row height={34}>
      <Text bind={f.nameLabel} size="tiny" bold={true} wrap={false} overflow="shrink" grow={1} height={24} />
      <Row bindNode={f.npcRow}>
        <Text text="#preview.useNpc" fontSize={13} tone="soft" wrap={false} />
        <Switch name="ToggleNpc" bind={f.npcToggle} width={44} height={24} />
      </Row>
    </Row>
    <Row gap={4}>
      <Field name="Id" bind={f.editBox} grow={1} />
      <FieldButton name="BtnSet" text="#preview.set" />
    </Row>
    <Text bind={f.stateLabel} fontSize={14} tone="soft" wrap={false} overflow="shrink" height={20} />
  </Inset>
));
