import { Configure } from '#core/settings/Configure';
import { EChannelCode } from '#core/settings/EChannelCode';
import { Component } from '#engine';

const { DEV, OV, OV_CN, OV_AI, KX, ZR, ZRM, VK, JX, WB, GQ, PZ } = EChannelCode;
const stores = [DEV, KX, ZR, ZRM, VK, JX, WB, GQ, PZ];

/** The channels in which a group can be seen. */
const groups: Readonly<Record<number, readonly EChannelCode[]>> = {
  1: [...stores, OV_CN, OV_AI],
  2: [DEV, OV],
  3: stores,
};

/** Shows its node only in some channels; a node without a group stays as it is. */
export class ChannelControl extends Component {
  /** The group, from 1 to 3. */
  channel = 0;

  protected override onLoad(): void {
    const channels = groups[this.channel];
    if (channels) this.node.active = channels.includes(Configure.channel);
  }
}
