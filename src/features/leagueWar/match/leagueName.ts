/** How every screen of the war writes a league: "[12]Name". */
export const leagueName = (serverId: number, name: string): string => `[${serverId}]${name}`;
