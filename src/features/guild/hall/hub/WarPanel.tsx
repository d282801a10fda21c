import { piece } from '#art/pieces';
import { BundleDefine } from '#core/assets/BundleDefine';
import { dal } from '#core/dal';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { Box, Button, Column, engine, type Label, type Node, prefab, Sprite } from '#engine';
import { EWindowType, HEGEMONY_STATUS, HEGEMONY_STATUS2 } from '#enums';
import { WAR_MAP } from '#features/leagueWar/map/warMapFile';
import { Alert } from '#ui/kit/alert';
import { Text } from '#ui/kit/look';
import { openAfter } from '#ui/kit/nav/openAfter';
import { openDoor } from '#ui/kit/nav/openDoor';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { CountLabel } from '../CountLabel';

/** Key of what the war counts down to. */
function captionOf(war: typeof dal.leagueHegemony): string | null {
  switch (war.status2) {
    case HEGEMONY_STATUS2.NOT_BEGIN:
      return 'slg.register.dis';
    case HEGEMONY_STATUS2.REGISTERING:
      return war.status === HEGEMONY_STATUS.HAD_REGISTER ? 'slg.end.matchBegin' : 'guild.war.untilClosing';
    case HEGEMONY_STATUS2.WAITING_OPEN:
      return war.checkCurrentIsMonth() ? 'slg.distance.time' : 'slg.begin.matchBegin';
    case HEGEMONY_STATUS2.OPENING:
      return 'guild.war.untilEnd';
    default:
      return null;
  }
}

/** Counts down to the league war's next phase, and leads to its registration. */
export class WarPanel extends UIBasePanel {
  slgTipsNode!: Node;
  slgTimeTips!: Label;
  slgTipsTitle!: CountLabel;

  protected override onLoad(): void {
    super.onLoad();
    this.listen(dal.leagueHegemony.eventRegisterSuccess, this._showCountDownData);
    this._showCountDownData();
    // Ahead of need, so that a match opens at once.
    engine.assets.load('map', BundleDefine.RES_BUNDLE, WAR_MAP);
  }

  onClick_panel_6(): void {
    const { guild, leagueHegemony, tploader } = dal;
    const needed = Number.parseInt(tploader.constantTpl.getConstantValueStr('zongmen.condition.num'), 10);
    if ((guild.myGuildInfo?.memberCount ?? 0) < needed) {
      Alert.show(LocaleFormat('guild.slg.notenough', needed));
      return;
    }
    openAfter(
      () => leagueHegemony.onApplyHegemonyInfoReq(),
      leagueHegemony.eventRegisterSuccess,
      () => true,
      () => openDoor(EWindowType.SLG_REGISTERATION),
    );
  }

  private _showCountDownData(): void {
    const war = dal.leagueHegemony;
    const isOver = war.status2 === HEGEMONY_STATUS2.END && war.status === HEGEMONY_STATUS.NOT_BEGIN;
    this.slgTipsNode.active = war.enrollRemain > 0 && !isOver;
    this.slgTimeTips.text = Locale(captionOf(war));
    this.slgTipsTitle.until(war.enrollRemain);
  }
}

export const warPanel = prefab(WarPanel, f => (
  <Box width={220} height={72}>
    <Column
      name="panel_6"
      bindNode={f.slgTipsNode}
      width={220}
      height={72}
      gap={0}
      align="center"
      justify="center"
      add={[<Sprite path={piece.button.dark} />, <Button />]}
    >
      <Text bind={f.slgTimeTips} size="tiny" tone="white" />
      <Text add={<CountLabel bind={f.slgTipsTitle} />} size="small" tone="light" bold={true} />
    </Column>
  </Box>
));
