import { breakEffects } from './breaks/effects';
import { codexPuppets } from './codex/puppets';
import { roleBooksAttributeInfoPanel } from './codex/RoleBooksAttributeInfoPanel';
import { roleBooksPanel } from './codex/RoleBooksPanel';
import { levelEffects } from './detail/growth/effects';
import { roleWindow } from './list/RoleWindow';
import { risePuppets } from './rise/puppets';
import { suitEffects } from './suits/art';
import { talentPuppets } from './talents/puppets';

export default {
  prefabs: {
    RoleWindow: roleWindow,
    RoleBooksPanel: roleBooksPanel,
    RoleBooksAttributeInfoPanel: roleBooksAttributeInfoPanel,
  },
  puppets: {
    ...levelEffects,
    ...breakEffects,
    ...suitEffects,
    ...risePuppets,
    ...talentPuppets,
    ...codexPuppets,
  },
};
