import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Box, Column, Component, type Label, prefab, Row, Sprite } from '#engine';
import { oneLine, Progress, Text, Title } from '#ui/kit/look';
import type { ProgressBarComp } from '#ui/kit/widgets';
import { mapArt } from '../art/mapArt';
import type { SlgBuildingData } from '../match/SlgBuildingData';

const PICTURE = 140;

/** Draws a building in its holder's colour, as large as fits into a square. */
export function showBuilding(sprite: Sprite, { res, leagueId }: SlgBuildingData, size: number): void {
  const picture = mapArt.building(res, dal.league.buildings.colorOf(leagueId));
  const scale = size / Math.max(picture.width, picture.height);
  sprite.picture = picture;
  sprite.node.setSize(picture.width * scale, picture.height * scale);
}

/** Shows a building with its holder, its score and its hit points. */
export class BuildingCard extends Component {
  picture!: Sprite;
  title!: Label;
  holder!: Label;
  score!: Label;
  hp!: ProgressBarComp;

  setSlgSpeedData(building: SlgBuildingData): void {
    showBuilding(this.picture, building, PICTURE);
    this.title.text = building.buildingName;
    this.holder.text = building.zongName;
    this.score.text = `+${building.score}`;
    this.hp.barSprite!.path = building.isMyCamp ? piece.bar.jade : piece.bar.cinnabar;
    this.hp.showCount(building.hpNow, building.hpMax);
  }
}

export const buildingCard = prefab(BuildingCard, f => (
  <Row gap={space.medium}>
    <Box width={PICTURE} height={124}>
      <Sprite bind={f.picture} />
    </Box>
    <Column width={370} gap={space.tight}>
      <Title bind={f.title} height={42} {...oneLine} />
      <Row gap={space.tight}>
        <Text bind={f.holder} size="small" tone="soft" grow={1} height={26} {...oneLine} />
        <Text text="#slg.score" size="small" tone="soft" />
        <Text bind={f.score} tone="cinnabar" bold={true} wrap={false} />
      </Row>
      <Progress name="Hp" bind={f.hp} width={370} height={26} text="own" />
    </Column>
  </Row>
));
