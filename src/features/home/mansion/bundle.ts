import { homePuppets } from './art/puppets';

export default { puppets: homePuppets };
