import { talentPuppets } from '#roles/talents/puppets';

export default { puppets: talentPuppets };
