import { platformPuppets } from './puppets';

export default { puppets: platformPuppets };
