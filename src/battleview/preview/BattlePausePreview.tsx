import { color, space } from '#art/theme';
import { BattleConfig } from '#battle/sim/BattleConfig';
import { dal } from '#core/dal';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, Column, type EditBox, Grid, type Node, prefab, Scroll, Shapes, type Toggle, whole } from '#engine';
import { Switch, Text, TouchWall } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { BattlePauseFormationItem, formationItem } from './BattlePauseFormationItem';
import { Field, FieldButton, Line, limitBox } from './fields';
import { importRoles } from './importRoles';
import { limits } from './limits';
import { workbench } from './storage';

export { startBattlePreview } from './startBattlePreview';

const { SelfRoleGridList, EmeryRoleGridList, SelfJoinSpellGrid, XytBattleBuffGrid, EmeryJoinSpellGrid } = BattleConfig;

const SECTIONS = [
  { title: '#preview.own', grids: SelfRoleGridList },
  { title: '#preview.enemy', grids: EmeryRoleGridList },
  { title: '#preview.special', grids: [SelfJoinSpellGrid, XytBattleBuffGrid, EmeryJoinSpellGrid] },
];

/** The designers' workbench: who stands where in the next fight, and how it is played. */
export class BattlePausePreview extends UIBasePanel {
  /** One for each section. */
  layers!: Node[];
  replayBlockLayer!: Node;
  serverRows!: Node;
  serverToggle!: Toggle;
  replayEditBox!: EditBox;
  speedEditBox!: EditBox;
  roleDataEditBox!: EditBox;
  private _window!: Node;

  init(window: Node): void {
    this._window = window;
    this.serverRows.active = dal.battle.switches.isBattlePreviewServerMode;
    this.serverToggle.isOn = workbench.isServerBattle;
    this.replayEditBox.text = workbench.replayId;
    this.replayEditBox.onEnd = ({ text }) => this.takeReplayId(text.trim());
    this.speedEditBox.text = String(workbench.speedRate);
    limitBox(this.speedEditBox, limits.speedRate, rate => this.takeSpeedRate(rate));
    this.takeSpeedRate(workbench.speedRate);
    this.takeReplayId(workbench.replayId);
    this.buildRows();
  }

  onClick_ToggleServer({ isOn }: Toggle): void {
    workbench.isServerBattle = isOn;
  }

  onClick_BtnPreviewCreateData(): void {
    const wave = dal.battle.nowFightMsg;
    if (wave) this.roleDataEditBox.text = JSON.stringify(wave.beginInfo.rolelist);
    else console.warn('找不到战斗数据');
  }

  onClick_BtnPreviewImportData(): void {
    importRoles(this.roleDataEditBox.text);
    this.buildRows();
  }

  private buildRows(): void {
    for (const [index, { grids }] of SECTIONS.entries())
      UpdateLayoutItemList(this.layers[index], formationItem, grids, (node, grid) =>
        node.getComponent(BattlePauseFormationItem)!.updateView(this._window, grid),
      );
  }

  private takeSpeedRate(rate: number): void {
    workbench.speedRate = rate;
    dal.general.speedRate = rate;
    dal.general.evtBattleSpeedAutoChanged.trigger();
  }

  private takeReplayId(id: string): void {
    workbench.replayId = id;
    this.replayBlockLayer.active = this.serverRows.active && id !== '';
  }
}

export const pausePreview = prefab(BattlePausePreview, f => (
  <Column gap={space.tight} height={830}>
    <Box grow={1}>
      <Scroll {...whole} gap={space.tight}>
        {SECTIONS.flatMap(({ title }) => [
          <Text text={title} size="small" tone="gold" bold={true} />,
          <Grid bindNode={f.layers.each} columns={2} gap={space.tight} />,
        ])}
      </Scroll>
      <Shapes
        bindNode={f.replayBlockLayer}
        shapes={[{ kind: 'box', fill: color.paper, fillOpacity: 0.9 }]}
        add={<TouchWall />}
        active={false}
        {...whole}
      >
        <Text text="#preview.replayBlock" tone="cinnabar" />
      </Shapes>
    </Box>
    <Text text="#preview.hints" fontSize={14} tone="soft" />
    <Line text="#preview.speed">
      <Field name="SpeedRate" bind={f.speedEditBox} width={90} />
    </Line>
    <Line bindNode={f.serverRows} text="#preview.server">
      <Switch name="ToggleServer" bind={f.serverToggle} />
      <Text text="#preview.replayId" size="tiny" align="right" width={120} />
      <Field name="ReplayId" bind={f.replayEditBox} placeholder="#preview.replayIdHint" width={170} />
    </Line>
    <Line text="#preview.roleData">
      <Field name="RoleData" bind={f.roleDataEditBox} width={230} />
      <FieldButton name="BtnPreviewCreateData" text="#preview.create" width={90} />
      <FieldButton name="BtnPreviewImportData" text="#preview.import" width={90} />
    </Line>
  </Column>
));
