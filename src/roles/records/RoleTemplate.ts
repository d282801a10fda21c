import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Locale, LocaleDesc } from '#core/text/Locale';
import { EGeniusType, EOutlineType, EQualityType } from '#enums';

/** What a role reads from its row, and is the same for all roles of that row. */
export abstract class RoleTemplate {
  /** Nothing for a spirit body, and for an id that has no row. */
  abstract get tpl(): tpl.RoleTpl | null;

  /** The configured enemy or helper that the role stands for; 0 for none. */
  abstract get npcId(): number;

  get outline(): EOutlineType {
    return this.tpl?.outline() ?? EOutlineType.NONE;
  }

  get genius(): EGeniusType {
    return this.tpl?.genius() ?? EGeniusType.NONE;
  }

  /** The quality at which the role starts. */
  get qualityBase(): EQualityType {
    return this.tpl?.quality() ?? EQualityType.NONE;
  }

  get name(): string {
    return LocaleDesc(this.tpl?.name());
  }

  get description(): string {
    return LocaleDesc(this.tpl?.description());
  }

  get location(): string {
    return LocaleDesc(this.tpl?.location());
  }

  get location2(): string {
    return LocaleDesc(this.tpl?.location2());
  }

  /** What roles of its outline are good for. */
  get locationDes(): string {
    return this.tpl ? Locale(`role.outlineDesc.${this.outline}`) : '';
  }

  get skyBookIdList(): number[] {
    return elements(this.tpl, 'skybookId');
  }

  get talentIdList(): number[] {
    return elements(this.tpl, 'talentId');
  }

  get destinyIdList(): number[] {
    return elements(this.tpl, 'destinyId');
  }

  get recommendIdList(): number[] {
    return elements(this.tpl, 'recommendId');
  }

  get storyGiftList(): tpl.RoleStoryGiftInfo[] {
    return elements(this.tpl, 'storyGift');
  }

  /** The number of its pictures in line-ups and fights. */
  get image(): number {
    return this.npcTpl?.image() || (this.tpl?.image() ?? 0);
  }

  get roleSpinePath(): string {
    return this.tpl ? PathConfig.getSpineRole(this.image) : '';
  }

  /** A fight shows it larger than all others. */
  get isBoss(): boolean {
    return this.lifebarNum > 0;
  }

  get lifebarNum(): number {
    return this.npcTpl?.lifebarNum() ?? 0;
  }

  get lifebarOffsetY(): number {
    return this.npcTpl?.lifebarOffsetY() ?? 0;
  }

  get npcTpl(): tpl.NpcInstanceTpl | null {
    return this.npcId > 0 ? dal.tploader.npcInstance.getTpl(this.npcId) : null;
  }
}
