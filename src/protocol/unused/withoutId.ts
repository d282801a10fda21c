import { message } from '../wire';

// The game server's schema has these without an id, so no service sends or receives them.

export class GetGuildRelicRequest extends message({}) {}
export class LeaveGuildRelicRequest extends message({}) {}
export class GetGuildRelicMyCityRequest extends message({}) {}
export class GetGuildRelicMyDiesRequest extends message({}) {}
export class GetGuildRelicFormationsRequest extends message({}) {}
export class GetGuildRelicRecordsRequest extends message({}) {}
export class GetGuildRelicMissionRequest extends message({}) {}
export class GetGuildSiegeRequest extends message({}) {}
export class CloseGuildSiegeRequest extends message({}) {}
export class GetGuildSiegeQueueCaptainRequest extends message({}) {}
export class QuitGuildSiegeQueueRequest extends message({}) {}
export class GetGuildSiegeEntarSimpleRequest extends message({}) {}
export class GetGuildSiegeBattlefieldRewardRequest extends message({}) {}
export class ReceiveGuildSiegeBattlefieldRewardRequest extends message({}) {}
export class GetGuildSiegeMissionListRequest extends message({}) {}
export class GetGuildSiegeHangupRequest extends message({}) {}
export class ReceiveGuildSiegeHangupRewardRequest extends message({}) {}
export class GetGuildSiegeFightTeamRequest extends message({}) {}
export class GetMigrateGuildSiegeTeamRequest extends message({}) {}
export class CloseGuildSiegeFightRequest extends message({}) {}
export class GetSiegeAllRoleFatigueRequest extends message({}) {}
export class ChallengeGuildRelicNpcResponse extends message({}) {}
export class ChangeGuildSiegeFightTeamResponse extends message({}) {}
export class GgzhLtimeGift extends message({}) {}
export class ReceiveBenefitsMsg extends message({}) {}
export class GetWanderingMissionMsg extends message({}) {}
export class RefreshWanderingMsg extends message({}) {}
export class WineBattleOtherMsg extends message({}) {}
export class WineBattleComposeMsg extends message({}) {}
