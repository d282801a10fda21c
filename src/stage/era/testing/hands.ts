import { fightUnseen } from '#battle/testing/UnseenScene';
import { dal } from '#core/dal';
import { EWindowType } from '#enums';
import { isVisible, touch, turn } from '#testing';
import { press } from '#testing/play';
import { until } from '#testing/until';
import { WindowKit } from '#ui/kit/WindowKit';

const control = () => WindowKit.instance.getWindow(EWindowType.ERA_MAP_MAIN)!.control;

export const eraView = () => control().view;

export const objectNamed = (name: string) => eraView().data!.objectGroup.getObjectByName(name)!;

/** Waits for a scene that is under way, drags an object of the open map into view and taps its tile. */
export async function touchObject(name: string): Promise<void> {
  await until(() => !control().isBusy);
  const { camera, field, data } = eraView();
  const point = data!.tiledMap.tile2Map(objectNamed(name).tilePos);
  camera.freeVisit();
  field.lookAt(point);
  await turn(0.2);
  const { x, y } = field.content.toWorld(point);
  touch(x, y);
  await turn(0.1);
}

export async function untilAtRest(): Promise<void> {
  await until(() => !control().isBusy);
  await turn(1);
  await until(() => !control().isBusy);
}

/** Taps it, and waits for the walk and whatever the view goes to show. */
export async function visit(name: string): Promise<void> {
  await touchObject(name);
  await untilAtRest();
}

/** Attacks an enemy, and stops once the line-up is open. */
export async function attack(name: string): Promise<void> {
  await visit(name);
  await press('fightBtn');
  await until(() => isVisible('FormationWindow'));
  await turn(1);
}

/** Fights with the line-up as it stands, and comes back to the map. */
export async function fightItOut(): Promise<void> {
  const scene = fightUnseen();
  await press('FormationWindow BtnBattle');
  await until(() => scene.results.length > 0);
  dal.battle.closeBattle();
  await turn(1);
}
