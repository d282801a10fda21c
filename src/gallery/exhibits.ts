import { exhibits as login } from '#features/account/login/exhibits';
import { exhibits as settings } from '#features/account/settings/exhibits';
import { openSample } from '#sample/openSample';
import { exhibits as alert } from '#ui/kit/alert/exhibits';
import { exhibits as effect } from '#ui/kit/effect/exhibits';
import { exhibits as look } from '#ui/kit/look/exhibits';
import { exhibits as queue } from '#ui/kit/queue/exhibits';
import { samples } from '#ui/kit/sample';
import { exhibits as widgets } from '#ui/kit/widgets/exhibits';
import { exhibits as unitIcon } from '#ui/main/unitIcon/exhibits';
import type { Exhibits } from './Exhibit';

/** Everything that the gallery shows beside the windows. Each folder brings its own list. */
export const exhibits: Exhibits = {
  ...look,
  ...alert,
  ...widgets,
  ...effect,
  ...queue,
  ...samples,
  ...unitIcon,
  ...login,
  ...settings,
  Sample: () => openSample(),
};
