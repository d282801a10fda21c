import { HotUpdateComp } from '#app/update/HotUpdateComp';
import { piece } from '#art/pieces';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { SoundKit } from '#core/sound/SoundKit';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { Column, Fill, type Label, Nested, prefab, Row, Sprite } from '#engine';
import { EWindowType } from '#enums';
import { SafeArea } from '#ui/kit/adapt/SafeArea';
import { Progress, RoundButton, Sky, Text, TipsCard } from '#ui/kit/look';
import { Cover } from '#ui/kit/look/Cover';
import { TouchWall } from '#ui/kit/look/TouchWall';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { WindowKit } from '#ui/kit/WindowKit';
import type { ProgressBarComp } from '#ui/kit/widgets/ProgressBarComp';
import { type PlayerHead, playerHead } from '#ui/people/PlayerHead';

/** Welcomes the player. */
const HOST = 1022;

/** The player's home, where the game's features will have their doors. */
export class MenuFrame extends UIBasePanel {
  head!: PlayerHead;
  playerName!: Label;
  level!: Label;
  expBar!: ProgressBarComp;
  greeting!: Label;

  protected override onLoad(): void {
    super.onLoad();
    this.listen(dal.reconnectSuccessEvent, this.refresh);
    for (const event of [dal.user.evtNameUpdateMsg, dal.user.evtModifyIconWin]) this.listen(event, this.refresh);
    this.listen(dal.general.evtResourceUpdate, this.refresh);
    this.refresh();
  }

  protected override start(): void {
    SoundKit.instance?.playBGM('home');
    HotUpdateComp.instance.startHotUpdateRes();
  }

  onClick_BtnSetting(): void {
    this.openSettings();
  }

  private openSettings(): void {
    WindowKit.instance.OpenWindow(EWindowType.SETTING);
  }

  private refresh(): void {
    const { playerInfo: player, currentExpBarProgress } = dal.session;
    if (!player) return;
    this.head.updateView(player, () => this.openSettings());
    this.playerName.text = player.name;
    this.level.text = LocaleFormat('role.lv', player.level);
    this.expBar.progress = 100 * currentExpBarProgress;
    this.greeting.text = Locale('main.greeting').setValues(player.name, player.serverName);
  }
}

export const menuFrame = prefab(MenuFrame, f => (
  <Fill name="MenuFrame" add={<TouchWall />}>
    <Sprite path={piece.background.home} centerX={0} centerY={0} add={<Cover />} />
    <Sky />
    <Fill add={<SafeArea />}>
      <TipsCard left={16} top={16} padding={[12, 26, 16, 16]}>
        <Row gap={14}>
          <Nested of={playerHead} bind={f.head} />
          <Column gap={6}>
            <Text bind={f.playerName} size="heading" tone="white" />
            <Text bind={f.level} size="small" tone="light" />
            <Progress bind={f.expBar} width={190} height={16} />
          </Column>
        </Row>
      </TipsCard>
      <RoundButton
        name="BtnSetting"
        icon={PathConfig.Img_Common.setValues('main_setting')}
        text="#setting.title"
        right={22}
        top={26}
      />
      <Sprite path={PathConfig.Img_roleBust.setValues(HOST)} centerX={0} bottom={122} width={360} />
      <TipsCard centerX={0} bottom={120} width={540}>
        <Text bind={f.greeting} tone="white" align="center" />
      </TipsCard>
    </Fill>
  </Fill>
));
