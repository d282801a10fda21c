import { GiftOpenControlCheckForSystemId } from '#config/tables/GiftOpenControlUtil';
import { Component } from '#engine';
import { functionEvents, isFunctionOpen } from './functions';

/** Shows its node only while a function is open. */
export class FunctionOpenCheck extends Component {
  static override readonly single = true;

  /** 0 leaves the node as it is. */
  functionOpenId = 0;

  protected override onLoad(): void {
    this.refresh();
    for (const event of functionEvents()) event.attach(this.refresh, this);
  }

  protected override onDestroy(): void {
    for (const event of functionEvents()) event.detachForObject(this);
  }

  private refresh(): void {
    const { functionOpenId: id } = this;
    if (id > 0) this.node.active = isFunctionOpen(id) && GiftOpenControlCheckForSystemId(id);
  }
}
