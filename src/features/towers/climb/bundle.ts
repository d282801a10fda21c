import { breakEffects } from '#roles/breaks/effects';

export default { puppets: breakEffects };
