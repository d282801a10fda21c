import { fallingStar, Puppet, petals, wishLight } from './art/puppets';

export default { puppets: { [Puppet.PETALS]: petals, [Puppet.STAR]: fallingStar, [Puppet.LIGHT]: wishLight } };
