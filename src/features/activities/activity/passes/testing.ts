import { dal } from '#core/dal';
import { EActivityType } from '#enums';
import { press } from '#testing/play';

export const VALLEY = EActivityType.GUI_GU_FREELY;

export const valley = () => dal.activity.recordOf(VALLEY)!;

export const enterValley = (tab: string) => press('Side_GUI_GU_GREELY', `Tabs TabItem${tab}`);
