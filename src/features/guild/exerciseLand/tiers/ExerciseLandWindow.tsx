import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Nested, prefab } from '#engine';
import { EFightType } from '#enums';
import { FullWindow, HelpButton } from '#ui/kit/look';
import { MemberWindow } from '../../hall/SideWindow';
import { art } from '../art';
import { exerciseLandPanel } from './ExerciseLandPanel';

/** The guild's training ground. A result that waits is shown here as on the guild's tab. */
export class ExerciseLandWindow extends MemberWindow {
  protected override onLoad(): void {
    super.onLoad();
    const land = dal.exerciseLand;
    this.listen(land.evtInfosUpdate, () => land.openExerciseLandResult(EFightType.GUILD_FAIRYLAND));
  }
}

export default prefab(ExerciseLandWindow, () => (
  <FullWindow
    title="#exerciseLand.title"
    background={art.yard()}
    corner={<HelpButton rule="exerciseLand" />}
    padding={[space.small, 28, 16, 28]}
  >
    <Nested of={exerciseLandPanel} grow={1} />
  </FullWindow>
));
