import { color } from '#art/theme';
import { StageMapStar } from '#battle/rules/StageMapStar';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Box, Component, type Node, prefab, Sprite, stopTweens, tween } from '#engine';
import type { FightHurtInfo } from '#protocol/fight';
import { SpineKit, SuperSpineKit } from '#ui/kit/effect';
import { art } from './art';
import type { Mood, ShownResult } from './ShownResult';
import { byMerit, roleIdOf, sidesOf } from './sides';

const words: Record<Mood, readonly [entry: string, loop: string]> = {
  win: ['shengli', 'shenglixunhuan'],
  loss: ['shibai', 'shibaixunhuan'],
  damage: ['zshanghailiang', 'zshanghailiang_xunhuan'],
};

const HEIGHT = { plain: 314, withStars: 372 };
/** The first star stands in the middle. */
const STARS = [
  { x: 0, y: -326, scale: 1 },
  { x: -96, y: -318, scale: 0.9 },
  { x: 96, y: -318, scale: 0.8 },
];
const STAR_STEP = 0.2;
const STAR_BOUNCE = 0.2;
/** The best fighter stands in the middle, too. */
const HEROES = [
  { x: 0, y: -264, scale: 1.06 },
  { x: -162, y: -252, scale: 0.84 },
  { x: 162, y: -252, scale: 0.84 },
];
const RIBBON_Y = -236;
const GLOOM = 0x8c98a8;

/** The word for the result on its ribbon, behind it the three who did most, and below it the stars. */
export class ResultBanner extends Component {
  sky!: Sprite;
  /** From the back to the front: the best one last. */
  heroes!: SuperSpineKit[];
  ribbon!: Sprite;
  resultSpine!: SpineKit;
  starBg!: Node;
  stars!: Node[];

  /** The first time, everything makes its entry. */
  updateView(result: ShownResult, isFirst: boolean): void {
    const { mood } = result;
    const [entry, loop] = words[mood];
    this.sky.picture = art.sky(mood);
    this.ribbon.picture = art.ribbon(mood);
    this.resultSpine.animationList = isFirst ? [entry, loop] : [loop];
    this.showHeroes(byMerit(sidesOf(result.resultMsg.hurtInfo).own), mood);
    this.showStars(result, isFirst);
    if (!isFirst) return;
    this.ribbon.node.scaleX = 0;
    tween(this.ribbon.node).to(0.3, { scaleX: 1 }, 'backOut').start();
  }

  private showHeroes(best: readonly FightHurtInfo[], mood: Mood): void {
    for (const [rank, figure] of this.heroes.toReversed().entries()) {
      const row = best[rank] && dal.tploader.roleTpl.getRoleTpl(roleIdOf(best[rank]));
      figure.node.active = Boolean(row);
      if (!row) continue;
      figure.updateSpinePath(PathConfig.getSpineRole(row.image()));
      figure.setAnimation(0, mood === 'loss' ? 'xuruo' : 'win', true);
      figure.mirrored = figure.node.x <= 0;
      figure.skeleton.tint = mood === 'loss' ? GLOOM : color.white;
      figure.skeleton.isWorn = mood === 'loss';
    }
  }

  private showStars({ hasStars, resultMsg }: ShownResult, isFirst: boolean): void {
    const { starNum } = new StageMapStar(resultMsg.id, resultMsg.result);
    this.starBg.active = hasStars;
    this.node.height = hasStars ? HEIGHT.withStars : HEIGHT.plain;
    for (const [index, star] of this.stars.entries()) {
      const rest = STARS[index].scale;
      stopTweens(star);
      star.active = index < starNum;
      star.scale = isFirst ? 0 : rest;
      if (isFirst) stamp(star, rest, index * STAR_STEP);
    }
  }
}

function stamp(star: Node, rest: number, delay: number): void {
  tween(star)
    .delay(delay)
    .to(0, { scale: 6 })
    .to(0.15, { scale: rest - STAR_BOUNCE })
    .to(0.05, { scale: rest + STAR_BOUNCE })
    .to(0.05, { scale: rest })
    .start();
}

export const resultBanner = prefab(ResultBanner, f => (
  <Box width={640} height={HEIGHT.plain}>
    <Box top={0} centerX={0} width={0} height={0}>
      <Sprite bind={f.sky} width={900} height={760} y={-170} />
      {HEROES.toReversed().map(place => (
        <SuperSpineKit bind={f.heroes.each} {...place} />
      ))}
      <Sprite bind={f.ribbon} y={RIBBON_Y - 12} />
      <SpineKit
        bind={f.resultSpine}
        path={PathConfig.Spine_Battle_Result}
        isLoop={true}
        y={RIBBON_Y + 4}
        scale={0.82}
      />
      <Box name="Stars" bindNode={f.starBg} width={0} height={0}>
        {STARS.map(place => (
          <Sprite picture={art.emptyStar()} width={88} height={88} {...place} />
        ))}
        {STARS.map((place, index) => (
          <Sprite
            name={`Star${index}`}
            bindNode={f.stars.each}
            picture={art.star()}
            width={88}
            height={88}
            {...place}
          />
        ))}
      </Box>
    </Box>
  </Box>
));
