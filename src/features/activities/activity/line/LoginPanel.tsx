import { space } from '#art/theme';
import { Column, prefab } from '#engine';
import { evenTwoLineRow, TwoLineHead, type TwoLineStep } from '#ui/items/lines';
import { ListView } from '#ui/kit/list';
import { ActivityPanel } from '../frame/ActivityPanel';
import type { Base_ActivityInfo } from '../records';
import { type LoginLineLook, loginSteps } from './loginDays';

export class LoginPanel extends ActivityPanel {
  look!: LoginLineLook;
  listView!: ListView<TwoLineStep>;

  protected override show(record: Base_ActivityInfo): void {
    const steps = loginSteps(record, this.look);
    this.listView.InitWithNum(steps.length, steps);
  }
}

export const loginPanel = (look: LoginLineLook) =>
  prefab(
    LoginPanel,
    f => (
      <Column left={0} right={0} top={0} bottom={0} gap={space.tight}>
        {look.paid && <TwoLineHead step="#activity.day" isEven={true} />}
        <ListView name="Days" bind={f.listView} m_CellGameObject={evenTwoLineRow} grow={1} />
      </Column>
    ),
    { look },
  );
