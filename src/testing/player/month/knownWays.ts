/** The end of a node's names from its window down, and what its caption must be. */
type Way = readonly [names: RegExp, caption?: RegExp];

/** What a regular has learnt to tap although it is neither gold nor dotted. A feature adds its own. */
const ways: readonly Way[] = [
  [/BtnBuy$/, /免费/],
  [/(ItemIcon|Prize|Award)$/, /可领/],
  [/Btn\w+$/, /^(只领|逐波挑战)/],
  [/PassportClaimWindow .*BtnDraw$/],
  [/BtnRoll$/],
  // Dice cost only what is found on the way
  [/BtnBuyDice$/],
  [/HuaDengStreetBuyDiceWindow .*(AddMax|BtnBuy)$/],
  // Choices that a gold button waits for
  [/ (Buff|Card)0$/],
  [/RecruitXinYuanWindow .* 0 BtnSelect$/],
  // A favourite of each tier
  [/RecruitZhuFuWindow .* Role(1007|1024)$/],
  // The tower's ten cards are kept as they come
  [/EndlessTowerRecruitWindow .*(BtnSelect|BtnDraw)$/],
  [/EndlessTowerRecruitDrawSelectWindow .*Slot1 BtnClick$/],
  [/ (Offer0|Candidate1) Head$/],
  [/Topic\d+ .*Option1$/],
  [/BtnPick$/],
  [/(Candidates|Talents) .*\b0$/],
  [/DestinyGridWindow .*content 0$/],
  [/BtnAllDeploy$/],
  [/HonorHouseReadyChallengeWindow .*BtnTeams$/],
  // Ways into a mode, and on in it
  [/ZongMenListWindow .*Guilds .*\b\d$/],
  [/ Card_\w+$/],
  [/Door_(kunLun|exorcism|exerciseLand|swordPlatform|followers) .*BtnDoor$/],
  [/ panel_6$/],
  [/BtnBattlefield$/],
  [/Enemies .*Seat[0-2]$/],
  [/Seat6 .*BtnInfo$/],
  [/XYTMainView .*(BtnBox|BtnGate1)$/],
  [/EquipBossMainWindow .*BtnAgain$/],
  [/ReturnRuinsSelectStageWindow .*Stages .*\b\d$/, /^(?!.*已通关)/],
  [/EndlessTowerXiuXingWindow .*Layer\d$/, /^(?!.*已过)./],
  [/ChuanDaoPingMainWindow .*Slots .*\b\d$/, /^$/],
  [/EarsSpaceTimeMainWindow .*Station1 .*BtnStage$/],
  [/Errands .*BtnReceive$/],
  [/WishListMainWindow .*TabItem\d$/, /^首领$/],
];

export const isKnownWay = (names: string, caption: () => string): boolean =>
  ways.some(([way, says]) => way.test(names) && (says?.test(caption()) ?? true));

/** Where each day brings some tries, whatever has come of the last one. */
const TRIES =
  /(DemonBossMainWindow|EquipBossMainWindow|LJFChallengeView|LJFLegend\w+|ArenaLegendChallengeWindow|Honor\w+|WishListMainWindow) /;

export const hasFreeTries = (names: string): boolean => TRIES.test(names);
