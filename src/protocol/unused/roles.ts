import { service } from '../wire';

export class JointSpellService extends service('JointSpellService', {
  send: {
    JointSpellComposeRequest: [12802, {}],
    JointSpellActiveRequest: [12804, {}],
    JointSpellUpStarRequest: [12805, {}],
    JointSpellMosaicRequest: [12806, {}],
    JointSpellUpMosaicRequest: [12807, {}],
    JointSpellUnLevelRequest: [12808, {}],
    JointSpellResetRequest: [12809, {}],
    JointSpellTransformRequest: [12810, {}],
  },
  on: {
    GetJointSpellMsg: [12801, {}],
    UpdateJointSpellMsg: [12803, {}],
    JointSpellMosaicResponse: [12806, {}],
    JointSpellUnMosaicResponse: [12807, {}],
    JointSpellUnLevelResponse: [12808, {}],
    JointSpellResetResponse: [12809, {}],
    JointSpellTransformResponse: [12810, {}],
  },
}) {}

export class RolePracticeService extends service('RolePracticeService', {
  send: {
    GetProgressRequest: [13058, {}],
    BreachRequest: [13059, {}],
    DrugRequest: [13060, {}],
    TonerRequest: [13061, {}],
    ArcanumRequest: [13062, {}],
    ReceiveRewardRequest: [13063, {}],
    BreachMakeGoodsRequest: [13064, {}],
    ReceiveTonerRewardRequest: [13065, {}],
    DecomposeAndComposeGoodsRequest: [13066, {}],
    SaveFirstPracticeTipRequest: [13068, {}],
  },
  on: {
    GetRolePracticeMsg: [13057, {}],
    GetProgressMsg: [13058, {}],
    BreachRespose: [13059, {}],
    DrugRespose: [13060, {}],
    TonerRespose: [13061, {}],
    ArcanumRespose: [13062, {}],
    ReceiveRewardRespose: [13063, {}],
    BreachMakeGoodsRespose: [13064, {}],
    ReceiveTonerRewardRespose: [13065, {}],
    DecomposeAndComposeGoodsRespose: [13066, {}],
    GetBuffIdRespose: [13067, {}],
    PracticeTonerMsg: [13069, {}],
  },
}) {}

export class SpiritService extends service('SpiritService', {
  send: {
    GetSpiritRequest: [13313, {}],
    UpSpiritLeveRequest: [13314, {}],
    ResetSpiritSoulRequest: [13315, {}],
    ReceiveSpiritCoinRequest: [13316, {}],
  },
  on: {
    GetSpiritResponse: [13313, {}],
    GetSpiritLeveResponse: [13314, {}],
  },
}) {}

export class DivideService extends service('DivideService', {
  send: {
    DivideLevelUpReq: [18177, {}],
    DivideSpellUpReq: [18178, {}],
    DivideSpellDownReq: [18179, {}],
    DivideSpellExchangeReq: [18180, {}],
  },
  on: {
    DivideRoleAll: [18176, {}],
    DivideLevelUpRes: [18177, {}],
    DivideSpellUpRes: [18178, {}],
    DivideSpellDownRes: [18179, {}],
    DivideSpellExchangeRes: [18180, {}],
    DivideSpellInfo: [18181, {}],
    DivideSpellInfoUpdate: [18182, {}],
    DivideLinkActionRes: [18183, {}],
    DivideRemove: [18184, {}],
  },
}) {}

export class GodBabyBookService extends service('GodBabyBookService', {
  send: {
    BabyBookMissionRewardRequest: [10755, {}],
    BabyBookScoreRewardRequest: [10756, {}],
  },
  on: {
    GetBabyBookMsg: [10753, {}],
    UpdateBabyBookMissionMsg: [10754, {}],
    BabyBookScoreRewardResponse: [10756, {}],
  },
}) {}

export class EquipService extends service('EquipService', {
  send: {
    EquipRequest: [8195, {}],
    UnequipRequest: [8196, {}],
    IntensifyEquipRequest: [8197, {}],
    AdvanceEquipRequest: [8198, {}],
    OneKeyUpEquipRequest: [8199, {}],
    SettingEquipQualityRequest: [8200, {}],
    RecastEquipRequest: [8201, {}],
    AwakeEquipRequest: [8202, {}],
  },
  on: {
    GetEquipMsg: [8193, {}],
    DelEquipMsg: [8194, {}],
    EquipResponse: [8195, {}],
    UnequipResponse: [8196, {}],
    IntensifyEquipResponse: [8197, {}],
    AdvanceEquipResponse: [8198, {}],
    SettingEquipQualityMsg: [8200, {}],
    RecastEquipResponse: [8201, {}],
    AwakeEquipResponse: [8202, {}],
  },
}) {}

export class ArtifactService extends service('ArtifactService', {
  send: {
    ActiveArtifactRequest: [7426, {}],
    UpLevelArtifactRequest: [7427, {}],
    AdvanceArtifactRequest: [7428, {}],
    RefiningArtifactSepllRequest: [7429, {}],
    SaveArtifactSpellRequest: [7430, {}],
    GetInitArtifactRequest: [7433, {}],
    UpLevelArtifactSpellRequest: [7434, {}],
    ActiveArtifactSoulRequest: [7435, {}],
    UpLevelArtifactNewRequest: [7436, {}],
    ActiveArtifactSoulSpellRequest: [7437, {}],
    UpLevelArtifactSoulSpellRequest: [7438, {}],
    UpLevelArtifactSoulRequest: [7439, {}],
    UpStarArtifactSoulRequest: [7440, {}],
    ArtifactUpgradeRequest: [7443, {}],
    ArtifactRebornRequest: [7444, {}],
  },
  on: {
    GetArtifactMsg: [7425, {}],
    ActiveArtifactResponse: [7426, {}],
    UpLevelArtifactResponse: [7427, {}],
    AdvanceArtifactResponse: [7428, {}],
    RefiningArtifactSpellResponse: [7429, {}],
    SaveArtifactSpellResponse: [7430, {}],
    RemoveArtifactMsg: [7431, {}],
    ActiveArtifactSoulResponse: [7432, {}],
    GetInitArtifactResponse: [7433, {}],
    UpLevelArtifactSpellResponse: [7434, {}],
    ActiveArtifactSoulNewResponse: [7435, {}],
    UpLevelArtifactNewResponse: [7436, {}],
    ActiveArtifactSoulSpellResponse: [7437, {}],
    UpLevelArtifactSoulSpellResponse: [7438, {}],
    UpLevelArtifactSoulResponse: [7439, {}],
    UpStarArtifactSoulResponse: [7440, {}],
    UpdateArtifactSoulMsg: [7441, {}],
    ArtifactUpgradeResponse: [7443, {}],
    ArtifactRebornResponse: [7444, {}],
    ArtifactUpdateMsg: [7445, {}],
  },
}) {}

export class DestinyFateService extends service('DestinyFateService', {
  send: {
    GetDestinyFateRequest: [4609, {}],
    ActivateFateRequest: [4610, {}],
    DecomposeFateRequest: [4611, {}],
  },
  on: {
    GetDestinyFateResponse: [4609, {}],
    ActivateFateResponse: [4610, {}],
    DecomposeFateResponse: [4611, {}],
    RedPointResponse: [4612, {}],
  },
}) {}

export class SkyBookService extends service('SkyBookService', {
  send: {
    EquipSkyBookRequest: [6403, {}],
    UnequipSkyBookRequest: [6404, {}],
    OneKeyUpEquipSkyBookRequest: [6405, {}],
    AdvanceSkyBookRequest: [6406, {}],
    NoteSkyBookRequest: [6407, {}],
    RefiningSkyBookRequest: [6408, {}],
    SaveSkyBookSpellRequest: [6409, {}],
    SettingSkyBookQualityRequest: [6410, {}],
    ActiveSkyBookRequest: [6411, {}],
    UpLevelSkyBookSpellRequest: [6412, {}],
    IntensifySkyBookRequest: [6414, {}],
    AwakeSkyBookRequest: [6415, {}],
    RebornSkyBookRequest: [6416, {}],
  },
  on: {
    GetSkyBookMsg: [6401, {}],
    DelSkyBookMsg: [6402, {}],
    EquipSkyBookResponse: [6403, {}],
    UnequipSkyBookResponse: [6404, {}],
    AdvanceSkyBookResponse: [6406, {}],
    NoteSkyBookResponse: [6407, {}],
    RefiningSkyBookResponse: [6408, {}],
    SaveSkyBookSpellResponse: [6409, {}],
    SettingSkyBookQualityMsg: [6410, {}],
    ActiveSkyBookResponse: [6411, {}],
    UpLevelSkyBookSpellResponse: [6412, {}],
    UpdateSkyBookMsg: [6413, {}],
    IntensifySkyBookResponse: [6414, {}],
    AwakeSkyBookResponse: [6415, {}],
  },
}) {}
