import { space } from '#art/theme';
import { setBattleExerciseLand } from '#battle/fightTypes/exerciseLand';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { LocaleDesc, LocaleFormat } from '#core/text/Locale';
import { type Label, Nested, prefab, Row, Sprite } from '#engine';
import { EFightType, EFormationRecommendType, EWindowType } from '#enums';
import type { ExerciseLandTierInfo } from '#protocol/exerciseLand';
import { type RolePaintingSpine, rolePaintingSpine } from '#roles/views';
import { ListView } from '#ui/kit/list';
import { DarkStrip, Heading, Popup, PrimaryButton, Text } from '#ui/kit/look';
import { WindowKit } from '#ui/kit/WindowKit';
import { MemberWindow, type OfSide } from '../../hall/SideWindow';
import { art, RING } from '../art';
import { recommendRoleItem } from './RecommendRoleItem';

interface TierToFight extends OfSide {
  readonly info: tpl.ExerciseLandGroupTpl;
  readonly myInfo?: ExerciseLandTierInfo;
}

/** A tier before the run: who has not been beaten yet, and who might beat him. */
export class ExerciseLandFightWindow extends MemberWindow<TierToFight> {
  title!: Label;
  opponent!: RolePaintingSpine;
  waveLabel!: Label;
  tip!: Label;
  listView!: ListView<tpl.FormationRecommendTpl>;

  private get wave(): number {
    return (this.initData.myInfo?.process ?? 0) + 1;
  }

  private get boss(): tpl.ExerciseLandBossTpl | undefined {
    return dal.tploader.exerciseLandBossTpl.getTpl(this.initData.info.id(), this.wave) ?? undefined;
  }

  protected override initView(): void {
    const { info } = this.initData;
    const advice = dal.tploader.formationRecommend.getListForType(EFormationRecommendType.FAIRYLAND);
    const npcId = elements(this.boss, 'npcs').find(id => id > 0);
    this.title.text = LocaleFormat('ExerciseLand_5', info.id());
    this.tip.text = LocaleDesc(info.introduce());
    this.waveLabel.text = LocaleFormat('exerciseLand.nextWave', this.wave);
    this.listView.InitWithNum(advice.length, advice);
    if (npcId) this.opponent.updateSpine(dal.tploader.npcInstance.getTpl(npcId).roleId());
  }

  onClick_BtnFight(): void {
    const { boss } = this;
    const onSceneUp = () => WindowKit.instance.CloseWindow(EWindowType.EXERCISE_LAND_FIGHT);
    dal.battle.openBattle(
      EFightType.GUILD_FAIRYLAND,
      setUp => setBattleExerciseLand(setUp, boss),
      false,
      false,
      onSceneUp,
    );
  }
}

export default prefab(ExerciseLandFightWindow, f => (
  <Popup bindTitle={f.title} width={616} gap={space.small}>
    <Sprite picture={art.ring()} {...RING}>
      <Nested of={rolePaintingSpine} bind={f.opponent} y={-90} scale={0.62} />
      <DarkStrip name="Wave" bindText={f.waveLabel} left={10} top={10} />
    </Sprite>
    <Text bind={f.tip} bold={true} align="center" />
    <Heading text="#exerciseLand.advice" />
    <ListView name="Advice" bind={f.listView} m_CellGameObject={recommendRoleItem} m_Spacing={4} height={318} />
    <Row justify="center">
      <PrimaryButton name="BtnFight" text="#buzhen_game_9" />
    </Row>
  </Popup>
));
