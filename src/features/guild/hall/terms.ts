import { PathConfig } from '#core/PathConfig';
import { EHeadResType, TaskEnum } from '#enums';

/** What guild and league call the same things: keys of texts, unless a line says otherwise. */
// biome-ignore format: the guild's and the league's side by side
const pairs = {
  listTitle: ['guild.list.title', 'league.list.title'],
  create: ['guild.create', 'league.create'],
  joined: ['guild.joined', 'league.joined'],
  leaderName: ['guild.leaderName', 'league.leaderName'],
  bannerTitle: ['guild.banner.title', 'league.banner.title'],
  cardTitle: ['xiuluodian_game_71', 'league_text_1'],
  cardMembers: ['qiulongdong_game_77', 'league.sub.title.v2.1'],
  cardName: ['guild.apply.v2.1', 'league.apply.v2.1'],
  cardPower: ['guild.apply.v2.4', 'league.apply.v2.4'],
  cardCount: ['guild.apply.v2.5', 'league.apply.v2.5'],
  cardJoin: ['guild.apply.v2.7', 'league.apply.v2.7'],
  hallTitle: ['guild.hall.title', 'league.hall.title'],
  /** A key of the rule table. */
  hallRule: ['zongmendadian', 'lianmengdadian'],
  exp: ['zongmen_text_1', 'league_text_8'],
  logButton: ['faction_game_49', 'league_text_6'],
  mailButton: ['faction_game_30', 'league_text_4'],
  dissolveButton: ['faction_game_13', 'league_text_7'],
  quitButton: ['faction_game_14', 'league_text_26'],
  impeachButton: ['faction_game_280', 'league_text_42'],
  outside: ['guild.outside', 'league.outside'],
  askQuit: ['confirm.tuichu.guild', 'league_text_27'],
  askDissolve: ['confirm.jiesan.guild', 'league_text_25'],
  askKeep: ['confirm.quxiao.guild', 'league_text_28'],
  askHandOver: ['faction_tips9', 'league_text_29'],
  askExpel: ['faction_tips8', 'league_text_31'],
  askImpeach: ['factionMembers_taihe', 'league_text_44'],
  deputyButton: ['faction_game_104', 'league_text_32'],
  deputiesFull: ['factionRenMing_tip1', 'league_text_30'],
  membersCaption: ['faction_game_117', 'league_text_41'],
  renameTitle: ['faction_game_100', 'league_text_21'],
  namePlaceholder: ['placeHolder_game_7', 'league_text_22'],
  nameMissing: ['factionRename_input', 'league_text_21'],
  declarationTitle: ['zongmen_changeSign', 'league_text_23'],
  mailTitle: ['faction_game_8', 'league_text_20'],
  logTitle: ['faction_game_49', 'league_text_24'],
  impeachRule: ['zongmen_tanhe_tip', 'league_text_43'],
  activityTitle: ['factionMedal_activity_title_2', 'league_text_33'],
  activityHint: ['faction.v2.text.2', 'league_text_34'],
  activityCaption: ['faction.v2.text.6', 'league_text_35'],
  levelTitle: ['guild.level.title', 'league.exp.text.1'],
  levelHint: ['guild.level.hint', 'league.exp.text.2'],
  levelMembers: ['guild.level.members', 'league.exp.text.3'],
  levelPoints: ['guild.level.points', 'league.exp.text.4'],
  levelOfficials: ['guild.level.officials', 'league.exp.text.5'],
  /** The kind of its daily tasks. */
  dailyTasks: [TaskEnum.GUILD_ACTIVE_DAILY, TaskEnum.LEAGUE_ACTIVE_DAILY],
  /** The rank's number follows. */
  postName: ['zongmen_competence_', 'league_competence_'],
  /** A path, for the rank's number. */
  postPicture: [PathConfig.Zong_Men_Post, PathConfig.League_Men_Post],
  /** The resource that stands for its points. */
  points: [EHeadResType.GUILD_ACTIVE, EHeadResType.LEAGUE_ACTIVE],
} as const;

export type Terms = { readonly [Name in keyof typeof pairs]: (typeof pairs)[Name][number] };

export const termsOf = (league: boolean): Terms =>
  Object.fromEntries(Object.entries(pairs).map(([name, pair]) => [name, pair[league ? 1 : 0]])) as Terms;
