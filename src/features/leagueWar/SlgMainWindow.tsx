import { dal } from '#core/dal';
import { Fill, Nested, prefab } from '#engine';
import { SafeArea } from '#ui/kit/adapt/SafeArea';
import { SignButton } from '#ui/kit/look';
import { TouchWall } from '#ui/kit/look/TouchWall';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { type SlgMapEntryScripts, slgMap } from './scene/SlgMapEntryScripts';

/** The war screen: the live map, and what lies over it. */
export class SlgMainWindow extends UIBaseWindow {
  scene!: SlgMapEntryScripts;

  protected override onLoad(): void {
    super.onLoad();
    this.listen(dal.reconnectSuccessEvent, () => dal.league.onApplyLeagueHegemonyStageInfoRequest());
  }

  override onClose(): void {
    dal.league.onApplyLeagueHegemonyStageDataSyncRequest();
  }
}

export default prefab(SlgMainWindow, f => (
  <Fill add={<TouchWall />}>
    <Nested of={slgMap} bind={f.scene} />
    <Fill name="Hud" add={<SafeArea />}>
      <SignButton sign="back" name="BtnClose" left={18} top={8} />
    </Fill>
  </Fill>
));
