import { BundleDefine } from '#core/assets/BundleDefine';
import { EUILayers, EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable(
  BundleDefine.Role,
  {
    [EWindowType.ROLE_INFO]: fullWindow(() => import('./detail/RoleInfoWindow')),
    [EWindowType.ROLE_INFO_ATTRIBUTE]: popup(() => import('./detail/RoleInfoAttributeWindow')),
    [EWindowType.ROLE_INFO_BREAK]: popup(() => import('./breaks/RoleInfoBreakWindow')),
    [EWindowType.ROLE_INFO_BREAK_CONFIRM]: popup(() => import('./breaks/RoleInfoBreakConfirmWindow')),
    [EWindowType.ROLE_INFO_EQUIP_SUIT]: popup(() => import('./suits/RoleInfoEquipSuitWindow')),
    [EWindowType.ROLE_INFO_EQUIP_SUIT_SUCCEED]: popup(() => import('./suits/RoleInfoEquipSuitSucceedWindow')),
    [EWindowType.ROLE_STRATEGY]: fullWindow(() => import('./strategy/RoleStrategyWindow')),
    [EWindowType.ROLE_BAG_VIEW]: popup(() => import('./list/RoleBagVIew')),
    [EWindowType.ROLE_SUPPORT_VIEW]: popup(() => import('./list/RoleSupportVIew')),
    [EWindowType.ROLE_SKILL_INFO]: popup(() => import('./views/RoleSkillInfoWindow'), { layer: EUILayers.TIPS_UI }),
    [EWindowType.ROLE_UP_QUALITY]: fullWindow(() => import('./rise/RoleUpQualityWindow')),
    [EWindowType.ROLE_UP_QUALITY_INFO]: popup(() => import('./rise/RoleUpQualityInfoWindow')),
    [EWindowType.ROLE_UP_QUALITY_SUCCESS]: popup(() => import('./rise/RoleUpQualitySuccessWindow')),
    [EWindowType.ROLE_UP_QUALITY_ONE_KEY]: popup(() => import('./rise/quick/RoleUpQualityOneKeyWindow')),
    [EWindowType.ROLE_UP_QUALITY_HELP_INFO]: popup(() => import('./rise/help/RoleUpQualityHelpInfoWindow')),
    [EWindowType.ROLE_TALENT_MAIN]: fullWindow(() => import('./talents/main/RoleTalentMainWindow')),
    [EWindowType.ROLE_TALENT_LIST]: popup(() => import('./talents/choice/RoleTalentListWindow')),
    [EWindowType.ROLE_TALENT_RESONANCE_ATTR]: popup(() => import('./talents/choice/RoleTalentResonanceAttrWindow')),
    [EWindowType.ROLE_TALENT_PREVIEW]: popup(() => import('./talents/RoleTalentPreviewWindow')),
    [EWindowType.ROLE_TALENT_ACTIVE]: popup(() => import('./talents/RoleTalentActiveInfoWindow')),
    [EWindowType.ROLE_BOOKS_UP_LEVEL]: popup(() => import('./codex/book/RoleBooksUpLevelWindow')),
    [EWindowType.ROLE_BOOKS_ATTRIBUTE_PREVIEW]: popup(() => import('./codex/book/RoleBooksAttributeYuLanWindow')),
  },
  () => import('./bundle'),
);
