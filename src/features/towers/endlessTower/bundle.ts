import { breakEffects } from '#roles/breaks/effects';
import { towerTab } from './tower/EndlessTowerWindow';

export default { prefabs: { EndlessTowerWindow: towerTab }, puppets: breakEffects };
