import { space } from '#art/theme';
import { Fill, Grid, type Node, prefab } from '#engine';
import { Shade, TipsCard, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';
import { AutoClose } from '#ui/kit/widgets/AutoClose';
import { showHeads, type Teammate } from './teamHeads';

/** Everybody on a team's photo, with level, quality and camp. */
export class TeamWindow extends UIBaseWindow<readonly Teammate[]> {
  members!: Node;

  static open(team: readonly Teammate[]): void {
    WindowKit.instance.PushView(teamWindow, team);
  }

  protected override initView(): void {
    showHeads(this.members, this.initData);
  }
}

const teamWindow = prefab(TeamWindow, f => (
  <Fill>
    <Shade add={<AutoClose />} />
    <TipsCard centerX={0} centerY={0} gap={space.medium} align="center">
      <Title text="#people.team" size="heading" tone="light" />
      <Grid name="Members" bindNode={f.members} columns={3} gap={space.medium} />
    </TipsCard>
  </Fill>
));
