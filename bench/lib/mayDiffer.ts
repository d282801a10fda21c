interface Reason {
  /** The exhibit, what happened, and the window: `BAG, a day began, BagWindow`. */
  readonly where?: RegExp;
  /** As they are printed. */
  readonly lines?: RegExp;
  readonly why: string;
}

/** Accepted differences between a window that stayed open and the same one opened anew. */
const reasons: readonly Reason[] = [
  {
    lines: /BtnHead|PlayerHead|PowerBadge|Contestant|Entrant|Enemy|Seat\d| Place: |PlaceMark|Podium|TopThree/,
    why: 'others go on playing',
  },
  { where: /the line was lost|dead line/, lines: /does not open/, why: 'its own steps have used up what they need' },
  {
    where:
      /Rank|Record|Report|ViewOthers|StageUsers|XYB|ZongMen(List|ApplyJoin|ShiJian)|ArenaCenter|PointRace|FactionAIService|, TeamWindow/,
    why: 'others, their guilds, contests and past fights are as they were when they were asked for',
  },
  { where: /LunJianFengView/, lines: /content/, why: 'so is this list; the own row follows' },
  { where: /HonorHouseReady|^RoleInfoOfAnother/, lines: /Role/, why: 'and so are the roles of another player' },
  { where: /^GodFightWatch, a week/, why: 'a new season ends the watching' },
  { where: /EternalPinnacle/, lines: /Zones|History/, why: 'each opening draws lots for its zones and seasons' },
  { where: /SeasonPoster|GodFight(GoGuess|MatchNotice)/, why: 'it announces one season or match, and is tapped away' },
  { where: /LinePass|ReturnRuinsPrizePreview/, why: 'it is drawn once' },
  { where: /^AUTO_FIGHT_RESULT/, why: 'the queue opens it once for each report' },
  { where: /HangUpMain/, why: 'closing it collects what it shows' },
  { where: /MailWindow/, why: 'it follows what is read, claimed and deleted, and not what arrives' },
  { where: /^MAIL_DETAIL/, why: 'it opens the first letter, and another one comes first' },
  { where: /ExorcismMain|KunLunWindow/, lines: /: \d+级?$|content|今日/, why: 'the others of the day go on fighting' },
  { where: /, Slg(?!Registration)/, why: 'a match goes on by itself, and closes its windows behind its result' },
  { where: /^WarWeekRanking/, why: 'the present match takes the place of the chosen one as the season moves on' },
  { where: /^BuZhouPopup/, lines: /does not open|BtnUpgrade/, why: 'its own steps take the last level there is' },
  { where: /^FrameToWin/, why: 'a frame has run out, and another one stands in the tapped place' },
  { where: /^SwordFieldStrike/, lines: /does not open/, why: 'it strikes, and the battle is over' },
  {
    where: /(DemonBoss|Exorcism)HarmPrize/,
    lines: /content|amount/,
    why: 'the list stays where it is, and opens at the last tier that was reached',
  },
  { where: /ShopBuy/, lines: /SubTen/, why: 'ten less is within reach after a step, and not at first' },
  {
    where: /^StreetRolling|, (BattleResult|RecruitAward|MiniGame|PersonRelation)/,
    why: 'a fight, draw or game takes its own course',
  },
  { where: /TanHeTouPiao/, why: 'it says that the vote has ended' },
  {
    where: /SevenDayMain/,
    lines: /content|Item|TaskButtons/,
    why: 'the chosen day stays, and it opens with the latest',
  },
  { where: /ItemUseTips/, lines: /numTitle/, why: 'it says that the item has expired' },
  {
    where: /ShangHangMain/,
    lines: /TabItem3/,
    why: "the newcomers' tab stays until it is tapped, and closes the store",
  },
  {
    where: /SYDTSecretAreaView/,
    lines: /does not open/,
    why: 'it goes back to its maps, where the tapped button is not',
  },
  { where: /SYDTMainView/, lines: /Stored: /, why: 'it grows with each second' },
  { where: /FactionMedalInfo/, why: 'the player leafs through the levels, from the present one' },
  {
    where:
      /^(RoleInfoNewcomer|ROLE_UP_QUALITY_SUCCESS|RoleEquip_|ROLE_EQUIP_WASH|HallOf|RECRUIT_AWARD|TenDraw|DrawWithExtras).*dead line/,
    why: 'its steps change something, which is not asked for twice',
  },
  {
    where: /^Formation(Two|Three)Teams.*dead line/,
    lines: /Own/,
    why: 'the next team comes once this one is saved, which is not asked for twice: later taps arrange this one',
  },
  { where: /before the answer, ArenaLegendJoin/, why: 'the team is empty until the server has filled it' },
  {
    where: /(lost|dead line), AdventureNewsTask/,
    lines: /Requirements|BtnDispatch/,
    why: 'the picked roles go with the line',
  },
];

export const mayDiffer = (event: string, line: string): boolean =>
  reasons.some(({ where, lines }) => (where?.test(event) ?? true) && (lines?.test(line) ?? true));
