import { series } from '#content/write';
import { EQualityType as Quality } from '#enums';
import { EraObjectType, HIDDEN_GATE } from '#stage/era/rules';
import { ObjectType } from '#stage/map/objects/ObjectType';
import type { Spot } from '../maps/builder/Plan';
import { Who } from '../scenes';
import { Fights, SmallBoxes, stations, strangerId } from './journey';
import { enemyLook, Happening, type LookName, lookId, MEMORY, PLATE_DOOR, signLook } from './spots';

type Mark = Omit<Spot, 'cell'>;

const Id = { DOOR: 31, GATE: 40, FAR_GATE: 41, HIDDEN_GATE: 42, GATE_BACK: 43 } as const;
const FIRST_CHEST = 10;

const mark = (
  id: number,
  name: string,
  eventID: Happening,
  objectRes: number,
  more: Mark['properties'] = {},
): Mark => ({
  id,
  name,
  properties: { eventID, objectRes, ...more },
});

/** An object that stays when it is finished, and then shows its second picture. */
const twoState = (id: number, name: string, event: Happening, look: LookName, more?: Mark['properties']): Mark =>
  mark(id, name, event, lookId(look), { isdouble: 1, ...more });

const chest = (boxId: number): Mark =>
  twoState(FIRST_CHEST + boxId, `box_${boxId}`, Happening.CHEST, boxId > SmallBoxes ? 'bigChest' : 'chest', { boxId });

const door = (id: number): Mark =>
  twoState(id, `Barrier_${id}`, Happening.DOOR, 'door', { objectType: ObjectType.BLOCK });

const lever = (id: number, opens: number): Mark =>
  twoState(id, `shengjiangf_${id}`, Happening.LEVER, 'lever', { opens });

/** Silk that offers buffs of this quality or a finer one. */
const silks = (id: number, buffQuality: Quality): Mark =>
  twoState(id, `silks_${id}`, Happening.SILKS, 'silks', { buffQuality });

const gate = (id: number, partner: number, name = `trans_${id}`): Mark =>
  mark(id, name, Happening.GATE, lookId('gate'), { objectType: EraObjectType.LASTING, partner });

const enemy = (station: number, fightid: number): Mark =>
  mark(fightid, `fight_${fightid}`, Happening.FIGHT, enemyLook(station, fightid), {
    objectType: ObjectType.BLOCK,
    fightid,
  });

/**
 * What the marks of a station's plan stand for. All lie on the road, and a plan need not have them all:
 *
 *     S  start          1-5  fights       a-f  small chests     X, Z  big chests, behind the boss and the riddle
 *     U  spring         L  lamp           C  stranger           N  sign           K  broken bridge
 *     V  lever, which opens the door D    O  plate, which opens the door E
 *     B  silk with buffs, of which one is chosen             F  the same with finer ones
 *     G, H  a pair of gates               J  lever, which reveals the gate R, whose partner is I
 *     M  whoever appears when the player sets out
 */
export function marksOf(station: number): Readonly<Record<string, Mark>> {
  const roles = stations[station - 1].strangers.map((_, index) => strangerId(station, index)).join();
  return {
    S: { id: 50, name: 'chushendian', properties: { objectType: ObjectType.PLAYER } },
    ...Object.fromEntries(series(1, Fights, fight => [fight, enemy(station, fight)])),
    ...Object.fromEntries([...'abcdefXZ'].map((letter, index) => [letter, chest(index + 1)])),
    U: twoState(20, 'spring', Happening.SPRING, 'spring'),
    L: twoState(21, 'lamp', Happening.LAMP, 'lamp'),
    C: mark(22, 'stranger', Happening.COMPANION, lookId('companion'), { roles }),
    N: mark(23, 'sign', Happening.SIGN, signLook(station)),
    B: silks(25, Quality.NINGQI),
    F: silks(26, Quality.DONGFU),
    K: mark(24, 'bridge', Happening.BRIDGE, lookId('bridge'), { objectType: ObjectType.BLOCK }),
    V: lever(30, Id.DOOR),
    D: door(Id.DOOR),
    J: lever(32, Id.HIDDEN_GATE),
    O: twoState(34, 'plate', Happening.PLATE, 'plate', { objectType: EraObjectType.TRIGGER, opens: PLATE_DOOR }),
    E: door(PLATE_DOOR),
    G: gate(Id.GATE, Id.FAR_GATE),
    H: gate(Id.FAR_GATE, Id.GATE),
    R: gate(Id.HIDDEN_GATE, Id.GATE_BACK, HIDDEN_GATE),
    I: gate(Id.GATE_BACK, Id.HIDDEN_GATE),
    M: mark(51, MEMORY, Happening.SCENE, Who.WICK, { objectType: ObjectType.FIRST_MARKER }),
  };
}
