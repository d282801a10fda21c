import { ModelPart } from '#core/CompBase';
import { Event } from '#core/Event';
import type { FormationLikeInfo } from '#protocol/role';
import type { Role } from '../Role';

/** How many players like each recommended line-up, and which ones the player does. */
export class LineUpLikes extends ModelPart<Role> {
  readonly evtFormationLikeInfo = new Event(this);
  readonly evtFormationLikeUpdate = new Event(this);

  private _linkeFormationList: readonly number[] = [];
  private _formationLikeInfo: readonly FormationLikeInfo[] = [];

  override onServerConnect(): void {
    this.owner.roleService
      .on('FormationLikeInfoRes', ({ infos, likeIds }) => {
        this._formationLikeInfo = infos;
        this._linkeFormationList = likeIds;
        this.evtFormationLikeInfo.trigger();
      })
      .on('FormationLikeUpdate', ({ info, like }) => info && this.takeLike(info, like));
  }

  /** Those that the player likes. */
  get linkeFormationList(): readonly number[] {
    return this._linkeFormationList;
  }

  get formationLikeInfo(): readonly FormationLikeInfo[] {
    return this._formationLikeInfo;
  }

  FormationLikeInfoRequest(): void {
    this.owner.roleService.FormationLikeInfoRequest();
  }

  /** Likes a line-up, or takes the like back. */
  FormationLikeRequest(id: number): void {
    this.owner.roleService.FormationLikeRequest({ id });
  }

  private takeLike(info: FormationLikeInfo, isLiked: boolean): void {
    const others = this._linkeFormationList.filter(id => id !== info.id);
    this._linkeFormationList = isLiked ? [...others, info.id] : others;
    this._formationLikeInfo = [...this._formationLikeInfo.filter(({ id }) => id !== info.id), info];
    this.evtFormationLikeUpdate.trigger();
  }
}
