/*
 * Lays out gallery sheets on which the fight's effects, badges and weather play in a loop.
 * `family` makes one cell for each key of an effect table and builds the path from folder, key,
 * colour and sign, so a new entry in a table gets its cell without a change here. An effect with
 * `isBehind` gets a second fighter after it, which covers its middle as in a fight; the others lie
 * over the single fighter.
 */
import { I18nSprite } from '#core/assets/i18nSprite';
import { PathConfig } from '#core/PathConfig';
import { Column, Component, engine, Fill, Grid, prefab, Sprite } from '#engine';
import type { Exhibits } from '#gallery/Exhibit';
import { SpineKit } from '#ui/kit/effect';
import { Text } from '#ui/kit/look';
import { pick } from '../chance';
import { blessings } from './blessings';
import { blows } from './blows';
import type { Effect } from './common';
import { PLAY } from './layers';
import { missiles } from './missiles';
import { FIGHT_EFFECTS, lookName, weatherPath } from './paths';
import { spells } from './spells';
import { states } from './states';
import { type Tint, tints } from './tints';

class Sheet extends Component {}

/**
 * `Object.keys` yields plain strings, hence the cast. The order of the keys in `tints` decides
 * which colour an index stands for.
 */
const colors = Object.keys(tints) as Tint[];
/**
 * Fighters and effects share this height, because the origin of an effect is the fighter's feet.
 * Moving only one of them would tear the two apart.
 */
const FEET = -66;

/**
 * What isn't named here, `y` and `scale`, is passed on untouched, so a caller that leaves them out
 * gets the defaults of `SpineKit`.
 */
const Looping = ({
  path,
  animation = PLAY,
  ...place
}: {
  path: string;
  animation?: string;
  y?: number;
  scale?: number;
}) => <SpineKit path={path} animation={animation} isLoop={true} floating={true} {...place} />;

const Fighter = () => <Looping path={PathConfig.getSpineRole(1033)} animation="stand" y={FEET} scale={0.64} />;

/** Every kind of a family, each in another colour, on a fighter or in the air. */
const family = (folder: string, kinds: Readonly<Record<string, unknown>>, isOnFighter = true) =>
  prefab(Sheet, () => (
    <Grid columns={4}>
      {Object.entries(kinds).map(([kind, effect], index) => (
        <Column width={150} height={210}>
          {isOnFighter && <Fighter />}
          <Looping path={`${FIGHT_EFFECTS}${folder}/${lookName([kind, pick(colors, index), 'yinYang'])}`} y={FEET} />
          {(effect as Partial<Effect>).isBehind && <Fighter />}
          <Text text={kind} size="tiny" tone="soft" floating={true} centerX={0} bottom={0} />
        </Column>
      ))}
    </Grid>
  ));

/**
 * Each pair is a skeleton and one of its animations; the second string must match a key of that
 * skeleton. `as const` keeps the pairs as tuples, so path and animation stay apart when they are
 * unpacked.
 */
const badges = [
  [PathConfig.Spine_Kill_Label, 's1'],
  [PathConfig.Spine_Kill_Label, 's2'],
  [PathConfig.Spine_JoinSkill_Icon, 'keshifang'],
  [PathConfig.Spine_JoinSkill_Icon, 'bao'],
  [PathConfig.Spine_JoinSkill_Icon, 'daishifang'],
] as const;

/**
 * The map comes first and the weather after it, so that it falls in front of the ground.
 */
const ground = (name: string, weather: string) =>
  prefab(Sheet, () => (
    <Fill>
      <Sprite picture={engine.assets.picture(`${PathConfig.FIGHT_MAP}/${name}`)} floating={true} />
      <Looping path={weatherPath(weather)} />
    </Fill>
  ));

/**
 * Missiles are shown without a fighter, since they belong in the air. The counts 1, 2, 3 and 6
 * cover every colour that `killCount` can choose: halved and capped at 2 they give 0, 1, 1 and 2,
 * which is steel, gold, gold and fire.
 */
export const exhibits: Exhibits = {
  FightBlows: family('effect', blows),
  FightSpells: family('effect', spells),
  FightBlessings: family('effect', blessings),
  FightMissiles: family('missile', missiles, false),
  FightStates: family('buff', states),
  FightEmblems: prefab(Sheet, () => (
    <Column gap={20} align="center">
      <I18nSprite pathKey="ui/fight/start" />
      <Grid columns={4}>
        {[1, 2, 3, 6].map(count => (
          <I18nSprite pathKey={PathConfig.Img_Kill_Big_Label.replace('{0}', String(count))} />
        ))}
      </Grid>
      <Grid columns={5}>
        {badges.map(([path, animation]) => (
          <SpineKit path={path} animation={animation} isLoop={true} width={120} height={160} />
        ))}
      </Grid>
      <SpineKit path={PathConfig.Spine_JoinSkill_Label} animation="hdsf_ui" isLoop={true} height={240} />
    </Column>
  )),
  WeatherMist: ground('dawn_1', 'mist'),
  WeatherPetals: ground('spring_2', 'petals'),
  WeatherLeaves: ground('autumn_3', 'leaves'),
  WeatherSnow: ground('snow_6', 'snow'),
  WeatherEmbers: ground('fire_7', 'embers'),
  WeatherFireflies: ground('night_8', 'fireflies'),
};
