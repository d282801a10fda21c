import { PathConfig } from '#core/PathConfig';
import { Column, Component, engine, Grid, prefab, Sprite } from '#engine';
import type { Exhibits } from '#gallery/Exhibit';
import { SpineKit } from '#ui/kit/effect';
import { Text } from '#ui/kit/look';
import { foeImages } from '../creatures/bestiary';
import { foes as people } from '../heroes/foes';
import { motions } from './poses';

class Sheet extends Component {}

const ON_THE_FIELD = 0.55;

/** A figure as large as in a fight, over its name. */
const Figure = ({ image, motion, caption }: { image: number; motion: string; caption: string }) => (
  <Column width={120} height={205}>
    <SpineKit
      path={PathConfig.getSpineRole(image)}
      animation={motion}
      isLoop={true}
      scale={ON_THE_FIELD}
      floating={true}
      y={-62}
    />
    <Text text={caption} size="tiny" tone="soft" floating={true} centerX={0} bottom={0} />
  </Column>
);

const standing = (images: readonly number[]) =>
  prefab(Sheet, () => (
    <Grid columns={5}>
      {images.map(image => (
        <Figure image={image} motion="stand" caption={String(image)} />
      ))}
    </Grid>
  ));

const moving = (image: number) =>
  prefab(Sheet, () => (
    <Grid columns={5}>
      {Object.keys(motions).map(motion => (
        <Figure image={image} motion={motion} caption={motion} />
      ))}
    </Grid>
  ));

const from = (first: number, count: number): number[] => Array.from({ length: count }, (_, index) => first + index);
const foes = [...foeImages, ...Object.keys(people).map(Number)].sort();

export const exhibits: Exhibits = {
  Heroes1: standing(from(1001, 20)),
  Heroes2: standing(from(1021, 20)),
  HighCamps: standing(from(1041, 6)),
  Foes1: standing(foes.slice(0, 24)),
  Foes2: standing(foes.slice(24, 39)),
  Foes3: standing(foes.slice(39)),
  Neighbours: standing(from(30_000, 20)),
  FoeHeads: prefab(Sheet, () => (
    <Grid columns={6} gap={4}>
      {foes.map(image => (
        <Sprite picture={engine.assets.picture(PathConfig.Img_Head.replace('{0}', String(image)))} />
      ))}
    </Grid>
  )),
  PersonMotions: moving(1003),
  BeastMotions: moving(2104),
  SerpentMotions: moving(2113),
  SpiritMotions: moving(2109),
};
