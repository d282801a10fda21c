import { breakEffects } from '#roles/breaks/effects';
import { gearPuppets } from '../shared/puppets';

export default { puppets: { ...gearPuppets, ...breakEffects } };
