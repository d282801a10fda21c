import { breakEffects } from '#roles/breaks/effects';
import { gearPuppets } from '../shared/puppets';
import { forgePuppets } from './art/puppets';

export default { puppets: { ...gearPuppets, ...forgePuppets, ...breakEffects } };
