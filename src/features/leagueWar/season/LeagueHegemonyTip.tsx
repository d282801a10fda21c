import { space } from '#art/theme';
import { prefab, Sprite } from '#engine';
import { Popup, PrimaryButton, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { art, POSTER } from './art';
import { openRegistration } from './openRegistration';

/** Invites the members of a guild when registration begins. */
export class LeagueHegemonyTip extends UIBaseWindow {
  onClick_jump(): void {
    openRegistration(() => this.leave());
  }
}

export default prefab(LeagueHegemonyTip, () => (
  <Popup title="#slg.advert.title" width={590} gap={space.medium}>
    <Sprite picture={art.poster()} {...POSTER} />
    <Text text="#slg.advert.text" align="center" />
    <PrimaryButton name="jump" text="#slg.advert.go" />
  </Popup>
));
