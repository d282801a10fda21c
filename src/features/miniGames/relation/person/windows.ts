import { BundleDefine } from '#core/assets/BundleDefine';
import { EWindowType } from '#enums';
import { fullWindow, windowTable } from '#ui/kit/WindowTable';

export default windowTable(
  BundleDefine.PersonRelation,
  {
    [EWindowType.PERSON_RELATION_GAME]: fullWindow(() => import('./PersonRelationGameWindow')),
    [EWindowType.PERSON_RELATION_EDITOR]: fullWindow(() => import('../editor/PersonRelationWindow')),
  },
  () => import('./bundle'),
);
