import { factionWindow } from './hub/FactionWindow';

export default { prefabs: { FactionWindow: factionWindow } };
