import { piece } from '#art/pieces';
import { dal } from '#core/dal';
import { Box, Button, Component, type Node, prefab, Sprite } from '#engine';
import { EGeniusType, ERecruitRedPointId, EWindowType } from '#enums';
import { roleIcon } from '#roles/views';
import { Icon, type ItemIcon } from '#ui/items/icon';
import { IconText } from '#ui/items/icon/parts';
import { Progress, RedDot } from '#ui/kit/look';
import { WindowKit } from '#ui/kit/WindowKit';
import type { ProgressBarComp } from '#ui/kit/widgets';
import { art } from '../art';
import { idKey } from '../redPoints';

const SCALE = 0.68;

/** The blessing's points, and the role that they are being saved for. */
export class BlessingButton extends Component {
  button!: Button;
  SpineCircle!: Node;
  RoleIcon!: ItemIcon;
  LoadingBar!: ProgressBarComp;

  updateView(): void {
    const { recruit, tploader } = dal;
    const tiers = recruit.wishes.blessingTiers;
    this.node.active = recruit.wishes.isBlessingOpen;
    this.SpineCircle.active = tiers.some(tier => tier.isReady);
    this.LoadingBar.showCount(
      recruit.wishes.blessingValue,
      tploader.constantTpl.getConstantValue('recruit.blessing.max'),
    );
    const roleId = tiers.at(recruit.wishes.blessingRoleNum === 0 ? 0 : 1)?.roleId;
    this.RoleIcon.node.active = Boolean(roleId);
    if (roleId) this.RoleIcon.updateView(roleIcon(roleId, { scale: SCALE }));
  }

  protected override onLoad(): void {
    this.button.onClick = receiveOrChoose;
  }
}

function receiveOrChoose(): void {
  const due = dal.recruit.wishes.blessingTiers.find(tier => tier.isReady && tier.roleId !== 0);
  if (due) dal.recruit.wishes.receiveRecruitBlessingRequest(due.roleId);
  else WindowKit.instance.OpenWindow(EWindowType.RECRUIT_ZHU_FU);
}

export const blessingButton = prefab(BlessingButton, f => (
  <Box width={110} height={104} add={<Button bind={f.button} />}>
    <Sprite bindNode={f.SpineCircle} picture={art.aura(EGeniusType.CHAO_JIA)} width={150} height={150} y={14} />
    <Sprite path={piece.button.round} width={76} y={14}>
      <Sprite picture={art.sign('lotus')} width={50} height={50} />
    </Sprite>
    <Icon bind={f.RoleIcon} scale={SCALE} y={14} active={false} />
    <IconText text="#recruit.blessing.title" fontSize={19} top={-22} />
    <Progress bind={f.LoadingBar} width={110} color="gold" text="own" bottom={0} />
    <RedDot keys={[idKey(ERecruitRedPointId.CHOOSE_BLESSING), idKey(ERecruitRedPointId.RECEIVE_BLESSING)]} right={6} />
  </Box>
));
