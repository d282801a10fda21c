import type { Size, Vec2 } from '#engine';

export enum EternalPinnacleTeamType {
  RED = 0,
  BLUE = 1,
}

export enum EternalPinnacleLineTeamType {
  RED = 0,
  BLUE = 1,
  /** Towards the next round. */
  UP = 2,
}

export interface MatchLine {
  readonly team: EternalPinnacleLineTeamType;
  readonly size: Size;
  readonly pos: Vec2;
  /** In degrees. */
  readonly angle: number;
  /** Which of the three line pictures. */
  readonly resIdx: number;
  readonly scale?: Vec2;
}

export interface MatchLayout {
  /** From the quarter-finals, 1, to the champion's place, 4. */
  readonly round: number;
  readonly matchLineInfos: readonly MatchLine[];
  readonly reportInfos: readonly { readonly pos: Vec2 }[];
  readonly playerInfos: readonly { readonly team: EternalPinnacleTeamType; readonly pos: Vec2 }[];
}

const { RED, BLUE, UP } = EternalPinnacleLineTeamType;

function straight(team: EternalPinnacleLineTeamType, x: number, y: number, angle = 0, height = 100): MatchLine {
  return { team, size: { width: 16, height }, pos: { x, y }, angle, resIdx: 2 };
}

/** The two halves of a semi-final. */
function bent(y: number, height: number, resIdx: number): MatchLine[] {
  const half = { size: { width: 143, height }, angle: 0, resIdx };
  return [
    { ...half, team: RED, pos: { x: -53, y } },
    { ...half, team: BLUE, pos: { x: 53, y }, scale: { x: -1, y: 1 } },
  ];
}

const report = (x: number, y: number) => [{ pos: { x, y } }];
const red = (x: number, y: number) => ({ team: EternalPinnacleTeamType.RED, pos: { x, y } });
const blue = (x: number, y: number) => ({ team: EternalPinnacleTeamType.BLUE, pos: { x, y } });

/** The first round stands in the corners, the second above and below the centre, the final in the middle. */
export const EternalPinnalceConfig: readonly MatchLayout[] = [
  {
    round: 1,
    matchLineInfos: [straight(RED, -245, 220), straight(BLUE, -245, 139), straight(UP, -195, 184, 90)],
    reportInfos: report(-248, 229),
    playerInfos: [red(-246, 316), blue(-246, 138)],
  },
  {
    round: 1,
    matchLineInfos: [straight(RED, 245, 233), straight(BLUE, 245, 139), straight(UP, 195, 184, 90)],
    reportInfos: report(243, 229),
    playerInfos: [red(246, 316), blue(246, 138)],
  },
  {
    round: 1,
    matchLineInfos: [straight(RED, -245, -200), straight(BLUE, -245, -281), straight(UP, -180, -236, 90, 130)],
    reportInfos: report(-248, -193),
    playerInfos: [red(-246, -105), blue(-246, -281)],
  },
  {
    round: 1,
    matchLineInfos: [straight(RED, 245, -187), straight(BLUE, 245, -260), straight(UP, 180, -236, 90, 130)],
    reportInfos: report(243, -193),
    playerInfos: [red(243, -105), blue(243, -281)],
  },
  {
    round: 2,
    matchLineInfos: [...bent(206, 103, 1), straight(UP, -1, 210)],
    reportInfos: report(-3, 293),
    playerInfos: [red(-118, 228), blue(118, 228)],
  },
  {
    round: 2,
    matchLineInfos: [...bent(-270, 80, 0), straight(UP, -1, -254)],
    reportInfos: report(-3, -259),
    playerInfos: [red(-118, -260), blue(118, -260)],
  },
  {
    round: 3,
    matchLineInfos: [straight(RED, -1, 71), straight(BLUE, -1, -85)],
    reportInfos: report(91, 34),
    playerInfos: [red(-1, 178), blue(-1, -145)],
  },
  { round: 4, matchLineInfos: [], reportInfos: [], playerInfos: [blue(-1, 20)] },
];
