import { statureOf } from '#art/creatures/ids';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { LocaleDesc } from '#core/text/Locale';
import { type Node, type Prefab, preloadSkeleton, tween, type Vec2 } from '#engine';
import type { DiamondMap } from '../grid/DiamondMap';
import { BaseMapAIObject } from './BaseMapAIObject';
import type { FramerManager } from './FramerManager';
import { type MapFigureView, mapSpineNpcObject, mapSwitchMapObject } from './MapFigureView';

const NPC_SPEED = 3;
const FADE_IN = 0.3;

/** Fades a figure in once its skeleton is loaded, so that its name never stands there alone. */
async function fadeIn(figure: BaseMapAIObject, path: string): Promise<void> {
  const { target, view } = figure;
  await Promise.all([figure.loadSpineAsset(path), preloadSkeleton(view.skeleton.bundle, path)]);
  if (target.isValid) tween(target).to(FADE_IN, { opacity: 255 }).start();
}

/** The figures that a story has brought onto a map, by name. */
export class MapNpcs {
  private readonly figures = new Map<string, BaseMapAIObject>();

  constructor(
    private readonly moveLayer: Node,
    private readonly framers: FramerManager,
    private readonly tiledMap: DiamondMap,
  ) {}

  /** A role with its name above it; nothing for a role that does not exist. */
  createNPC(name: string, roleId: number, tile: Vec2): BaseMapAIObject | undefined {
    const role = dal.tploader.roleTpl.getRoleTpl(roleId);
    if (!role?.id()) return undefined;
    const figure = this.create(name, mapSpineNpcObject, PathConfig.getSpineRole(role.image()), tile);
    figure.speed = NPC_SPEED;
    figure.view.nameLabel.text = LocaleDesc(role.name());
    figure.view.nameLabel.node.y *= statureOf(role.image());
    return figure;
  }

  creatSpine(name: string, path: string, tile: Vec2): BaseMapAIObject {
    return this.create(name, mapSwitchMapObject, path, tile);
  }

  getNpcObjectMap(name: string): BaseMapAIObject | undefined {
    return this.figures.get(name);
  }

  deleteObjectMap(name: string): void {
    this.figures.get(name)?.dispose();
    this.figures.delete(name);
  }

  clear(): void {
    for (const name of this.figures.keys()) this.deleteObjectMap(name);
  }

  /** A name that is taken keeps its figure. */
  private create(name: string, look: Prefab<MapFigureView>, path: string, tile: Vec2): BaseMapAIObject {
    const present = this.figures.get(name);
    if (present) {
      console.warn('当前NPC已存在', name);
      return present;
    }
    const figure = new BaseMapAIObject(look.make(), this.framers);
    figure.tiledMap = this.tiledMap;
    figure.placeAt(tile);
    figure.target.name = name;
    figure.target.opacity = 0;
    this.moveLayer.addChild(figure.target);
    void fadeIn(figure, path);
    this.figures.set(name, figure);
    return figure;
  }
}
