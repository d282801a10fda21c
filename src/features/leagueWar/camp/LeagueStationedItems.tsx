import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Box, Component, type Label, Nested, type Node, prefab, Sprite, type Touch } from '#engine';
import type { GuildStayInfo } from '#protocol/guild';
import type { MeskButton } from '#ui/kit/button/MeskButton';
import { ESoundType } from '#ui/kit/ESoundType';
import { outlined, SmallPrimaryButton, Text } from '#ui/kit/look';
import { playSound } from '#ui/kit/playSound';
import { isSelf } from '#ui/people/isSelf';
import { type PlayerFigure, playerFigure } from '#ui/people/PlayerFigure';
import { art } from '../season/art';

const OWN = { color: 0x88e979, outlineColor: 0x46744c };
const OTHER = { color: 0xe5ecff, outlineColor: 0x744f46 };
const CLOTH = { own: 0xb8432f, other: 0x3f7674 };

/** A place in the league's camp. Its node's name is its number. */
export class LeagueStationedItems extends Component {
  flag!: Node;
  playerView!: Node;
  tent!: Sprite;
  figure!: PlayerFigure;
  nameLabel!: Label;
  guildLabel!: Label;
  stayBtn!: MeskButton;
  private _info: GuildStayInfo | undefined;

  get info(): GuildStayInfo | undefined {
    return this._info;
  }

  get pos(): number {
    return Number(this.node.name);
  }

  init({ touchCallBack }: { touchCallBack: (slot: LeagueStationedItems) => void }): void {
    this.node.on('touchEnd', (touch: Touch) => touch.isDrag || touchCallBack(this), this);
    this.stayBtn.button.onClick = () => this.handle_ChangeStands();
  }

  updateMemberInfo(info: GuildStayInfo | undefined): void {
    this._info = info;
    this.flag.active = !info;
    this.playerView.active = Boolean(info);
    this.figure.show(info);
    if (!info) return;
    const isOwn = isSelf(info.playerId);
    this.tent.picture = art.tent(isOwn ? CLOTH.own : CLOTH.other);
    Object.assign(this.nameLabel, isOwn ? OWN : OTHER, { text: info.name });
    this.guildLabel.text = info.guildName || Locale('camp.noGuild');
  }

  /** Shows the button by which the player moves here. */
  offerStay(isOffered: boolean): void {
    this.stayBtn.node.active = isOffered;
  }

  private handle_ChangeStands(): void {
    playSound(ESoundType.DIANJI);
    dal.guild.guildStayReq({ pos: this.pos });
  }
}

export const stationedSlot = prefab(LeagueStationedItems, f => (
  <Box width={176} height={180}>
    <Box bindNode={f.flag} width={0} height={0}>
      <Sprite picture={art.flag()} x={16} y={14} />
      <Text text="#camp.free" size="small" tone="light" y={-56} {...outlined} />
    </Box>
    <Box bindNode={f.playerView} width={0} height={0} active={false}>
      <Sprite bind={f.tent} x={-12} y={26} />
      <Nested of={playerFigure} bind={f.figure} x={44} y={-36} scale={0.42} />
      <Text bind={f.nameLabel} size="small" bold={true} y={-54} {...outlined} />
      <Text bind={f.guildLabel} size="tiny" tone="light" y={-78} {...outlined} />
    </Box>
    <SmallPrimaryButton name="BtnStay" bind={f.stayBtn} text="#camp.stay" y={-58} active={false} />
  </Box>
));
