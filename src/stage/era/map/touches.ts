import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Alert, type ConfirmOptions, ConfirmWindow } from '#ui/kit/alert';
import type { MapCreature } from '../../map';
import { EraFunc } from '../rules';
import type { Errand } from './Errand';
import { eventOf, funcRowOf } from './eraObjects';
import { meetEnemy } from './meetings';

/** What a tap on an object does. */
type Touch = (object: MapCreature, errand: Errand) => void;

const send = (object: MapCreature) => dal.era.applyEraMapEventUpdate(eventOf(object));

function dialog({ resConfig }: MapCreature, options: ConfirmOptions): void {
  ConfirmWindow.open({
    title: Locale(resConfig?.titleName() ?? ''),
    content: Locale(resConfig?.desc() ?? ''),
    ...options,
  });
}

const tell = (object: MapCreature) => dialog(object, { hideCancel: true });

const tooFar = (object: MapCreature, options?: ConfirmOptions) =>
  dialog(object, { hideCancel: true, okBtnStr: Locale('era.cannot.arrive'), ...options });

const toastTooFar = () => Alert.show(Locale('era.cannot.arrive'));

const walkAndSend: Touch = (object, errand) => errand.walk(() => send(object));
const walkAndAsk: Touch = (object, errand) => errand.walk(() => dialog(object, { onOK: () => send(object) }));
/** Stepping on it is all it takes. */
const justWalk: Touch = (_, errand) => errand.walk();

const readSign: Touch = (object, errand) => {
  tell(object);
  errand.stay();
};

const pullLever: Touch = (object, errand) => {
  const onOK = () => {
    errand.tellTile();
    send(object);
  };
  errand.walkToAsk(() => dialog(object, { hideCancel: true, okBtnStr: Locale('era.trigger'), onOK }));
};

const touches: Readonly<Record<EraFunc, readonly [reachable: Touch, unreachable: Touch]>> = {
  [EraFunc.FIGHT]: [meetEnemy, meetEnemy],
  [EraFunc.SILKS]: [walkAndSend, tell],
  [EraFunc.COMPANION]: [walkAndSend, object => tooFar(object)],
  [EraFunc.BRIDGE]: [walkAndSend, object => tooFar(object, { content: funcRowOf(object).funcParam() ?? '' })],
  [EraFunc.CHEST]: [walkAndAsk, object => tooFar(object)],
  [EraFunc.LAMP]: [walkAndAsk, object => tooFar(object, { hideCancel: false })],
  [EraFunc.SPRING]: [walkAndAsk, toastTooFar],
  [EraFunc.SIGN]: [readSign, readSign],
  [EraFunc.CAMP_TRIGGER]: [justWalk, toastTooFar],
  [EraFunc.OBJECT_TRIGGER]: [justWalk, toastTooFar],
  [EraFunc.DOOR]: [tell, tell],
  [EraFunc.GATE]: [walkAndSend, walkAndSend],
  [EraFunc.LEVER]: [pullLever, object => tooFar(object)],
};

/** An object whose function is not known does nothing. */
export function onClickImage(object: MapCreature, errand: Errand): void {
  const funcId: EraFunc = funcRowOf(object).funcId();
  touches[funcId]?.[errand.canArrive ? 0 : 1](object, errand);
}
