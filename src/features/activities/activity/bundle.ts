import { streetPuppets } from './lanterns/art/puppets';

export default { puppets: { ...streetPuppets } };
