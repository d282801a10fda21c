import { blessingPuppets } from './blessing/effects';
import { factionWindow } from './hub/FactionWindow';

export default { prefabs: { FactionWindow: factionWindow }, puppets: blessingPuppets };
