export enum EItemType {
  NONE = 0,
  TOKEN = 1,
  PJ_DOG = 2,
  PROP = 3,
  ROLE_EQUIP = 5,
  ROLE_SOUL = 7,
  EQUIP_PIECE = 8,
  BOX = 9,
  JY_PROP = 11,
  DESTINY = 12,
  FA_QI = 13,
  HEAD = 14,
  FATE = 16,
  SKY_BOOK = 17,
  LIMIT_PROP = 18,
}

/** What a reward or cost consists of: an item, a role, or the resource of that kind. */
// biome-ignore format: a second name stands beside its number
export enum EHeadResType {
  NONE = 0,
  GOODS = 1,
  ROLE = 2,
  COIN = 3,
  SYCEE = 4,
  EXP = 6,
  ROLEEXP = 7,
  FRIEND_RECRUIT = 8,
  SELECT_CAMP = 9,
  VIP_SCORE = 10,
  FACTION_LING_MU = 11,
  FACTION_LING_YE = 12,
  BOUNTY_ORDER = 13,
  CHALLENGE_RES = 14,
  FATE = 15,
  DAILY_ACTIVE = 16,
  WEEKLY_ACTIVE = 17,
  CHUAN_DAO_PING_COIN = 18,
  XYJ_POWER = 19,
  XYT_COIN = 20,
  HE_DAO_JING_HUA = 21,
  HE_DAO_JING_YUAN = 22,
  FACTION_EXP = 23,
  TYPE_24 = 24,
  YIN_XIAN_GE1 = 25, YIN_XIAN_LAMP = YIN_XIAN_GE1,
  TYPE_26 = 26,
  SKY_BOOK_REFING = 27,
  LING_SHI = 28,
  TYPE_29 = 29,
  LUN_JIAN_COIN = 30,
  PVE_ACTIVE = 31,
  JI_YUAN_ACTIVE = 32,
  TYPE_34 = 34, HONOR_TICKET = TYPE_34,
  TYPE_36 = 36, GUILD_MERIT = TYPE_36,
  TYPE_37 = 37, EXORCISM_SEAL = TYPE_37,
  TYPE_38 = 38, LEGEND_MEDAL = TYPE_38,
  TYPE_40 = 40, LEAGUE_ACTIVE = TYPE_40,
  TYPE_41 = 41, GUILD_ACTIVE = TYPE_41,
  /** Strength for a page of the equipment boss, as are the next three. */
  TYPE_46 = 46, RUST_HUNT = TYPE_46,
  TYPE_47 = 47, FATE_HUNT = TYPE_47,
  TYPE_48 = 48, BOOK_HUNT = TYPE_48,
  TYPE_49 = 49, SWORD_HUNT = TYPE_49,
  TYPE_50 = 50,
  TYPE_51 = 51,
  TYPE_58 = 58, GOD_FIGHT_MERIT = TYPE_58,
  TYPE_59 = 59, CHEER_FLAG = TYPE_59,
  TYPE_60 = 60, RUINS_SILVER = TYPE_60,
  TYPE_61 = 61, LEAGUE_MERIT = TYPE_61,
  TYPE_62 = 62,
  TYPE_63 = 63,
  TYPE_64 = 64,
  TYPE_65 = 65,
  TYPE_67 = 67, BADGE_POINTS = TYPE_67,
  TYPE_68 = 68,
  TYPE_10001 = 10001,
  TYPE_10002 = 10002,
  TYPE_10003 = 10003,
}

/** Sub-kind of an item; what a number means depends on the kind of item. */
// biome-ignore format: a second name stands beside its number
export enum EPropType {
  NONE = 0,
  /** Pieces of one certain role. */
  TYPE_1 = 1, CERTAIN_PIECE = TYPE_1,
  /** Pieces of a role, or of a piece of equipment, that is left to chance. */
  TYPE_2 = 2, RANDOM_PIECE = TYPE_2,
  TYPE_3 = 3, SALVAGE = TYPE_3,
  TYPE_4 = 4, GIFT_PACK = TYPE_4,
  TYPE_6 = 6, RESOURCE_BOX = TYPE_6,
  /** Not from the bag. */
  TYPE_7 = 7, NOT_USABLE = TYPE_7,
  TYPE_11 = 11, GM_VIP_CARD = TYPE_11,
  /** Allows one more of such cards. */
  TYPE_12 = 12, GM_VIP_EXTENSION = TYPE_12,
}

/** What a box of resources holds: `usable` of its row. */
export enum EBoxContent {
  RESOURCE = 1,
  ITEM = 2,
  /** Coins, spirit and breakthrough pills: what raising a role takes. */
  SOME_OF_EACH = 3,
}

/** Items that the client's code names. They keep their numbers. */
export const KnownItem = {
  /** Strength for the reels of the cave mansion, which comes back by itself. */
  RAFFLE_POWER: 103,
  /** In previews of a wish: the card that the player chose. */
  CHOSEN_CARD: 109,
  /** The one item that the bag marks for its state and not for its count. */
  MARKED_ITEM: 900,
  /** The sky book at the end of the third trial. */
  TRIAL_BOOK: 5202,
  NORMAL_DICE: 8203,
  LUCKY_DICE: 8204,
  BREAKTHROUGH_PILL: 30010,
  RECRUIT_TICKET: 30036,
  /** What the cave mansion counts at its top. */
  SPIRIT_TIMBER: 30038,
  SPIRIT_ROCK: 30039,
  /** Raises the arts of the cave mansion. */
  ART_NOTES: 30040,
  WISH_TICKET: 30042,
  XUANYUAN_POTION: 30067,
  /** What equipment gives when it is taken apart. */
  REFINED_IRON: 30070,
  REBIRTH_GRASS: 30078,
  DESTINY_DUST: 30080,
  DISPATCH_TOKEN: 30081,
  FINE_DISPATCH_TOKEN: 30082,
  /** Calls people along the journey through the Ghost Valley. */
  TRAVEL_TICKET: 30101,
  FINE_TRAVEL_TICKET: 30102,
  /** Incense for the three bowls of the pray house. */
  ACTIVITY_TICKET: 30103,
  FINE_ACTIVITY_TICKET: 30104,
  GREAT_ACTIVITY_TICKET: 30105,
  TOWER_TICKET: 30108,
  LEAGUE_ENERGY: 30109,
  SMALL_VOUCHER: 34999,
  VOUCHER: 35000,
  /** A choice of two roles, which has a window of its own. */
  ROLE_BOX: 40001,
  /** Pages of the sky books. Where it is to be had, the game offers it at once. */
  SKY_BOOK_BOX: 40007,
} as const;
