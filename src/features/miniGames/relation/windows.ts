import { BundleDefine } from '#core/assets/BundleDefine';
import { EWindowType } from '#enums';
import { fullWindow, windowTable } from '#ui/kit/WindowTable';

export const personRelation = windowTable(
  BundleDefine.PersonRelation,
  {
    [EWindowType.PERSON_RELATION_GAME]: fullWindow(() => import('./person/PersonRelationGameWindow')),
    [EWindowType.PERSON_RELATION_EDITOR]: fullWindow(() => import('./editor/PersonRelationWindow')),
  },
  () => import('./person/bundle'),
);

export const formationRelation = windowTable(
  BundleDefine.Formation,
  {
    [EWindowType.MINI_GAME_FORMATION]: fullWindow(() => import('./formation/MiniGameFormationWindow')),
    [EWindowType.FORMATION_RELATION_EDITOR]: fullWindow(() => import('./editor/FormationRelationEditorWindow')),
  },
  () => import('./formation/bundle'),
);
