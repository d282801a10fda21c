import { PathConfig } from '#core/PathConfig';
import { Component, Grid, prefab } from '#engine';
import type { Exhibits, Staging } from '#gallery/Exhibit';
import { FullWindow } from '../look';
import { CloudLoadingComp, PowerChangeTips, SpineKit, VipUpgradeWindow } from '.';

const effects = [
  ['spine/ui/common/lingqu_kuang', 'animation'],
  ['spine/ui/common/ui_pinzhikuang_purple', 'purple'],
  ['spine/ui/common/gaojijianglikuang', 'pinzhi_8'],
  ['spine/ui/common/icon_effect', 'huode'],
  ['spine/ui/box_renwu', 'jin-keling'],
  ['spine/ui/box_renwu', 'jin-close'],
] as const;

const heroes = [
  [PathConfig.getSpineRole(101), 'stand'],
  [PathConfig.getSpineRole(302), 'skill'],
  [PathConfig.getSpineRole(404), 'run'],
] as const;

class Sample extends Component {}

const finish = () => {};

/** A changed power, at the moment when its digits stand still again. */
const rolled = (message: Parameters<typeof PowerChangeTips.show>[0]): Staging => ({
  at: 1.7,
  open: () => PowerChangeTips.show(message),
});

export const exhibits: Exhibits = {
  SpineKit: prefab(Sample, () => (
    <FullWindow title="#灵光">
      <Grid columns={3} gap={60} padding={60}>
        {effects.map(([path, animation]) => (
          <SpineKit path={path} animation={animation} isLoop={true} width={120} height={120} />
        ))}
        {heroes.map(([path, animation]) => (
          <SpineKit path={path} animation={animation} isLoop={true} width={120} height={200} anchorY={0} />
        ))}
      </Grid>
      <SpineKit path={PathConfig.Spine_Battle_Result} animation="shenglixunhuan" isLoop={true} height={160} />
    </FullWindow>
  )),
  CloudLoading: () => CloudLoadingComp.open(),
  PowerUp: rolled({ oldPower: 9_987, newPower: 12_345, finish }),
  PowerDown: rolled({ oldPower: 128_640, newPower: 127_000, finish }),
  PowerAdded: () => PowerChangeTips.show({ oldPower: 0, newPower: 320, onlyShowAdd: true, finish }),
  VipUpgrade: () => VipUpgradeWindow.show({ lv: 3, finish }),
};
