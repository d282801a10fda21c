import { evenTwoLineRow, TwoLineHead } from '#ui/items/lines';
import { ListView } from '#ui/kit/list';
import { listPanel } from '../frame/ListPanel';
import { type LoginLineLook, loginSteps } from './loginDays';
import { hasReward } from './PaidLine';

export const loginPanel = (look: LoginLineLook) =>
  listPanel(
    record => loginSteps(record, look),
    list => [
      look.paid && <TwoLineHead step="#activity.day" isEven={true} />,
      <ListView name="Days" bind={list} m_CellGameObject={evenTwoLineRow} grow={1} />,
    ],
    step => step.isReached && hasReward(step),
  );
