import { strengthOf } from './armies';
import { field, type Site } from './field';
import { isSheltered } from './marches';
import type { Army } from './state';
import { isStanding, type War } from './War';

/** Added to each building's score: any of them opens a road. */
const GATE_WORTH = 40;
/** Cells added to each distance, so that the nearest is not always the best. */
const SETTING_OUT = 8;
/** Hit points of a building that are work for one army. */
const HP_PER_ARMY = 300;
const LUCK = [0.6, 1.4] as const;

/** What multiplies a building's worth. */
const Pull = {
  /** For each fellow who is there or on the way, while more are needed. */
  FELLOW: 0.4,
  CROWDED: 0.2,
  FREE: 1.5,
  /** Everybody is against the guild in front. */
  LEADER: 1.6,
  /** A guild's last stand is left for the last part of the match. */
  EARLY_CAMP: 0.1,
  RESCUE: 1.5,
  CAMP_RESCUE: 6,
  GUARD: 0.25,
} as const;

/** The share of the match after which main buildings are fair game. */
const ENDGAME = 0.5;

/** Who is at a building or on the way there, but for the army that looks. */
interface Crowd {
  readonly fellows: Army[];
  readonly foes: Army[];
}

const NOBODY: Crowd = { fellows: [], foes: [] };

/** How a computer-run army sees the map when it chooses where to be. */
export class Outlook {
  private readonly crowds = new Map<number, Crowd>();
  private readonly leaderId: number;

  constructor(
    private readonly war: War,
    private readonly army: Army,
  ) {
    this.leaderId = war.rankedParties[0].guildId;
    for (const other of war.match.armies) {
      const siteId = isStanding(other) ? other.at : other.target;
      if (other === army || siteId === 0) continue;
      const crowd = this.crowds.get(siteId) ?? { fellows: [], foes: [] };
      (other.guildId === army.guildId ? crowd.fellows : crowd.foes).push(other);
      this.crowds.set(siteId, crowd);
    }
  }

  /** Of the buildings that it can reach in one march, the one where it is of most use. It may be where it stands. */
  bestGoal(): Site {
    const here = field().site(this.army.at);
    const dice = this.war.dice('goal', this.army.id);
    let best = { site: here, appeal: 0 };
    for (const site of field().sites) {
      const { path, stops } = field().road(here, site);
      if (!stops.every(stop => stop === site || this.isOwn(stop))) continue;
      const pull = this.isOwn(site) ? this.pullToDefend(site) : this.pullToAttack(site);
      const appeal = ((site.score + GATE_WORTH) * pull * dice.between(...LUCK)) / (path.length + SETTING_OUT);
      if (appeal > best.appeal) best = { site, appeal };
    }
    return best.site;
  }

  private isOwn(site: Site): boolean {
    return this.war.building(site.id).guildId === this.army.guildId;
  }

  private pullToDefend(site: Site): number {
    const { fellows, foes } = this.crowds.get(site.id) ?? NOBODY;
    const isCamp = site.id === this.war.partyOf(this.army).campId;
    if (foes.length === 0) return fellows.length === 0 && !isCamp ? Pull.GUARD : 0;
    if (isCamp) return Pull.CAMP_RESCUE;
    return (fellows.length > foes.length ? Pull.CROWDED : Pull.RESCUE) * this.odds(fellows, foes);
  }

  private pullToAttack(site: Site): number {
    if (isSheltered(this.war, this.army, site)) return 0;
    const { fellows, foes } = this.crowds.get(site.id) ?? NOBODY;
    const needed = Math.ceil(this.war.building(site.id).hp / HP_PER_ARMY) + foes.length;
    const company = fellows.length < needed ? 1 + Pull.FELLOW * fellows.length : Pull.CROWDED;
    return company * this.odds(fellows, foes) * this.pullOfHolder(site);
  }

  private pullOfHolder(site: Site): number {
    const { war } = this;
    const holder = war.party(war.building(site.id).guildId);
    if (!holder) return Pull.FREE;
    const elapsed = (war.now - war.match.startTime) / (war.endTime - war.match.startTime);
    if (holder.campId === site.id && elapsed < ENDGAME) return Pull.EARLY_CAMP;
    return holder.guildId === this.leaderId ? Pull.LEADER : 1;
  }

  /** The own side's share of all the strength there. */
  private odds(fellows: readonly Army[], foes: readonly Army[]): number {
    const sum = (armies: readonly Army[]) => armies.reduce((all, army) => all + strengthOf(this.war, army), 0);
    const own = sum([this.army, ...fellows]);
    return own / Math.max(1, own + sum(foes));
  }
}
