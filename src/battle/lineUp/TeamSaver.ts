import { dal } from '#core/dal';
import { EFormationType } from '#enums';
import { Alert } from '#ui/kit/alert';
import type { Arrangement } from './Arrangement';

/** Sends teams to the server, and holds what is to follow until it has answered. */
export class TeamSaver {
  private _pending: (() => void) | undefined;

  /** `goOn` runs once the server has the team: at once if it has already, never if it refuses. */
  save(arrangement: Arrangement, goOn: () => void): void {
    const { type, flaw, isSaved } = arrangement;
    this.giveUp();
    if (flaw) {
      Alert.show(flaw);
    } else if (type === EFormationType.NotSave) {
      goOn();
    } else if (isSaved && type !== EFormationType.SLG) {
      dal.battle.log.trace?.('阵容无变化');
      goOn();
    } else {
      this.send(arrangement);
      // On a slow connection the player may have changed the team meanwhile. What he sees counts: save that, too.
      this._pending = () => (arrangement.isSaved ? goOn() : this.save(arrangement, goOn));
    }
  }

  /** Sends the team, even if it has not changed. Nothing follows the answer. */
  send({ type, roleUids, jointSpellUids, setUp }: Arrangement): void {
    const param = setUp.battleParam?.param;
    this.giveUp();
    dal.role.lineUps.FormationRequest(type, roleUids, jointSpellUids, param === undefined ? [] : [param]);
  }

  onSaved(): void {
    const goOn = this._pending;
    this.giveUp();
    goOn?.();
  }

  giveUp(): void {
    this._pending = undefined;
  }
}
