import { BOWL_SKELETON, burningBowl, SMOKE_SKELETON, smoke } from './art/puppets';

export default { puppets: { [BOWL_SKELETON]: burningBowl, [SMOKE_SKELETON]: smoke } };
