import { dal } from '#core/dal';
import { SoundKit } from '#core/sound/SoundKit';
import { Locale } from '#core/text/Locale';
import { Fill, Nested, prefab } from '#engine';
import { MemberWindow } from '#features/guild/hall/SideWindow';
import { Alert } from '#ui/kit/alert';
import { TouchWall } from '#ui/kit/look';
import { type WarHud, warHud } from './hud/WarHud';
import { type SlgMapEntryScripts, slgMap } from './scene/SlgMapEntryScripts';

/** The war screen: the live map, and what lies over it. */
export class SlgMainWindow extends MemberWindow {
  scene!: SlgMapEntryScripts;
  hud!: WarHud;

  protected override onLoad(): void {
    super.onLoad();
    SoundKit.instance?.playBGM('slg');
    this.hud.minimap.follow(this.scene);
    this.listen(dal.role.lineUps.evtFormationSave, this.takeTheField);
    this.listen(dal.reconnectSuccessEvent, () => dal.league.onApplyLeagueHegemonyStageInfoRequest());
  }

  override onClose(): void {
    SoundKit.instance?.playBGM('zongmen');
    dal.league.onApplyLeagueHegemonyStageDataSyncRequest();
  }

  private takeTheField(): void {
    if (dal.league.isKnockedOut) return;
    dal.league.onApplyLeagueHegemonyFormationFinishRequest();
    Alert.show(Locale('slg.formation.beginBattle'));
  }
}

export default prefab(SlgMainWindow, f => (
  <Fill add={<TouchWall />}>
    <Nested of={slgMap} bind={f.scene} />
    <Nested of={warHud} bind={f.hud} />
  </Fill>
));
