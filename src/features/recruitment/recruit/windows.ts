import { EUILayers, EWindowType } from '#enums';
import { popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable(
  'recruit',
  {
    // Icons on tips and reward popups open it, too.
    [EWindowType.RECRUIT_ROLE_INFO]: popup(() => import('./roleInfo/RecruitRoleInfoWindow'), {
      layer: EUILayers.TIPS_UI,
    }),
  },
  () => import('./bundle'),
);
