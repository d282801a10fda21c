import { dal } from '#core/dal';
import { timestampMs } from '#core/time/serverTime';
import { EChatType } from '#enums';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';
import { isUnread } from './model/marks';

const { CHAT_WORLD, CHAT_USER, CHAT_GUILD, CHAT_CROSS, CHAT_RECURIT } = EChatType;
const CHANNELS = [CHAT_WORLD, CHAT_USER, CHAT_GUILD, CHAT_CROSS, CHAT_RECURIT];

/** "redPointChat-3": a channel has unread lines, or the guild's has help to give, ask for or claim. Bare: any. */
export class RedPointChat extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    const isAsked = (channel: EChatType) => this.typeStrList.length === 1 || channel === this.numberAt(1);
    // What a former guild has said stays unread, and cannot be read any more.
    const isHeard = (channel: EChatType) => channel !== CHAT_GUILD || dal.guild.myGuildInfo !== undefined;
    const channels = CHANNELS.filter(channel => isAsked(channel) && isHeard(channel));
    if (channels.some(isUnread) || (channels.includes(CHAT_GUILD) && this.showZongMenRedPoint())) this.callRedPoint();
  }

  private showZongMenRedPoint(): boolean {
    const { chat } = dal;
    this.announceAt('redPointChat', timestampMs() + chat.getGuildHelpTimes());
    return chat.getHelpableCount() > 0 || !chat.getMySelfGuildHelpInfo() || !chat.isInHelpTime() || chat.canClaimHelp();
  }
}
