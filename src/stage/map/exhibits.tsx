import { mapArt } from '#art/maps';
import { IDLE_CHEST_SKELETON, PORTAL_SKELETON, VORTEX_SKELETON } from '#art/maps/paths';
import { worldPlaces } from '#art/maps/worldPlaces';
import { mapOf } from '#content/ids';
import { UIRoot } from '#core/UIRoot';
import { Box, Fill, prefab, Sprite } from '#engine';
import type { Exhibits } from '#gallery/Exhibit';
import { veteran } from '#server/progress/Progress';
import { SpineKit } from '#ui/kit/effect';
import { PanField } from '#ui/kit/field';
import { type MapView, mapView } from './view/MapView';

/** The zoom at which a map fits a phone. */
const WHOLE_MAP = 0.38;

const stone = (isBoss: boolean) =>
  prefab(Sprite, () => <Sprite picture={isBoss ? mapArt.bossStone() : mapArt.stageStone()} />).make().node;

/** A chapter's map as it looks once it is passed. */
async function showMap(chapter: number): Promise<MapView> {
  const view = mapView.make();
  UIRoot.instance.normalUILayer.addChild(view.node);
  const { objectGroup } = (await view.load(mapOf(chapter)))!;
  for (const { stageID = 0, gridX: x, gridY: y } of objectGroup.getAllStageObjects()) {
    view.groundLayer.addChild(Object.assign(stone(stageID % 5 === 0), { x, y }));
  }
  const exit = objectGroup.getMapQieHuan();
  if (exit) view.npcs?.creatSpine('portal', PORTAL_SKELETON, exit.tilePos);
  view.scenery.isLit = true;
  return view;
}

async function showWhole(chapter: number): Promise<void> {
  const { field, camera } = await showMap(chapter);
  camera.freeVisit();
  field.zoom = WHOLE_MAP;
  field.lookAt({ x: 0, y: 0 });
}

/** The keeper at a stage, counted from the chapter's last with -1, and whoever speaks there. */
async function showStage(chapter: number, index: number): Promise<void> {
  const view = await showMap(chapter);
  const { objectGroup } = view.data!;
  const { tilePos, eventID } = objectGroup.getAllStageObjects().at(index)!;
  view.setPlayerPos(tilePos);
  for (const { creaturName, resID, tilePos: tile } of objectGroup.objects) {
    if (creaturName.endsWith(`_${eventID}`))
      view.npcs?.createNPC(creaturName, resID, tile)?.faceToPosition(view.player.position);
  }
}

const worldSheet = (area: number) =>
  prefab(PanField, () => (
    <Fill add={<PanField zoom={0.6} minZoom={0.6} maxZoom={1.5} />}>
      <Sprite picture={mapArt.world(area)}>
        {worldPlaces
          .filter(place => place.area === area)
          .map(({ land, x, y }) => (
            <Sprite picture={mapArt.isle(land)} x={x} y={y} />
          ))}
      </Sprite>
    </Fill>
  ));

/** The view stays over the main screen for good, so it takes a game of its own. */
const over = (open: () => Promise<void>) => ({ as: veteran, open });

const chests = ['shao', 'duo', 'man-xiangzi', 'man'];

export const exhibits: Exhibits = {
  ...Object.fromEntries(
    worldPlaces.flatMap((_, index) => [
      [`Map${index + 1}`, over(() => showWhole(index + 1))],
      [`Map${index + 1}First`, over(() => showStage(index + 1, 0))],
      [`Map${index + 1}Middle`, over(() => showStage(index + 1, index === 0 ? 2 : 4))],
      [`Map${index + 1}Last`, over(() => showStage(index + 1, -1))],
    ]),
  ),
  ...Object.fromEntries([1, 2, 3].map(area => [`WorldSheet${area}`, worldSheet(area)])),
  MapPuppets: prefab(SpineKit, () => (
    <Box add={<SpineKit path={PORTAL_SKELETON} animation="stand" isLoop={true} />}>
      <SpineKit path={VORTEX_SKELETON} animation="animation" isLoop={true} y={340} />
      {chests.map((name, index) => (
        <SpineKit
          path={IDLE_CHEST_SKELETON}
          animation={name}
          isLoop={true}
          x={index % 2 ? 120 : -120}
          y={index < 2 ? -140 : -340}
        />
      ))}
    </Box>
  )),
};
