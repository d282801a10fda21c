import type { tpl } from '#config/schema';
import type { RoleInfo } from '../records';
import { canPoJingCostOne, getTalentCost } from './materials';

/** The role that is to rise, and what the player has chosen to pay with. */
export class RiseChoice {
  private _main: RoleInfo | undefined;
  private _costs: readonly tpl.TalentConsumeInfo[] = [];
  /**
   * The chosen materials, by entry of the costs. Their records are kept, since a filter may take a chosen one out of
   * the list.
   */
  private _materials: RoleInfo[][] = [];

  get main(): RoleInfo | undefined {
    return this._main;
  }

  get costs(): readonly tpl.TalentConsumeInfo[] {
    return this._costs;
  }

  get isCovered(): boolean {
    return this._costs.length > 0 && this._costs.every((cost, entry) => this.countAt(entry) >= cost.num());
  }

  /** As the server wants them: a role by its instance id, each unit of a spirit body by its item's id. */
  get secondRoleIdList(): number[] {
    return this._materials.flat().map(material => (material.isSpiritBody ? material.id : material.instanceId));
  }

  /** Begins anew, with this role or with none. */
  choose(main?: RoleInfo): void {
    this._main = main;
    this._costs = main ? getTalentCost(main) : [];
    this._materials = this._costs.map(() => []);
  }

  /** Repeats the choice with what the player owns now: records may be new ones, and some may be gone. */
  renew(owned: readonly RoleInfo[]): void {
    const current = (held: RoleInfo) => owned.find(({ instanceId }) => instanceId === held.instanceId);
    const materials = this._materials.flat();
    const main = this._main && current(this._main);
    this.choose(main?.isQualityMax ? undefined : main);
    for (const held of materials) {
      const material = current(held);
      if (material) this.add(material);
    }
  }

  countAt(entry: number): number {
    return this._materials[entry].length;
  }

  isMain({ instanceId }: RoleInfo): boolean {
    return instanceId === this._main?.instanceId;
  }

  isMaterial({ instanceId }: RoleInfo): boolean {
    return this._materials.some(list => list.some(material => material.instanceId === instanceId));
  }

  /** Whether some entry would take it, be that one full or not. */
  canServe(candidate: RoleInfo): boolean {
    return this._costs.some(cost => this.fits(cost, candidate));
  }

  /** Gives it to the first entry that has room for it; answers that entry, or nothing. */
  add(material: RoleInfo): number | undefined {
    const entry = this._costs.findIndex((cost, i) => this.countAt(i) < cost.num() && this.fits(cost, material));
    if (entry < 0) return undefined;
    this._materials[entry].push(material);
    return entry;
  }

  remove({ instanceId }: RoleInfo): void {
    this._materials = this._materials.map(list => list.filter(material => material.instanceId !== instanceId));
  }

  clear(entry: number): void {
    this._materials[entry] = [];
  }

  private fits(cost: tpl.TalentConsumeInfo, candidate: RoleInfo): boolean {
    return this._main !== undefined && canPoJingCostOne(cost, this._main, candidate);
  }
}
