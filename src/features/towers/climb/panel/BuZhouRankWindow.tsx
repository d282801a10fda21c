import { leaningStep } from '#art/dress/towers';
import { dal } from '#core/dal';
import { Locale, LocaleDesc, LocaleFormat } from '#core/text/Locale';
import { type Label, prefab } from '#engine';
import type { EClimbType, ERankType } from '#enums';
import { HelpButton } from '#ui/kit/look';
import type { RankWording } from '#ui/people/RankRow';
import { RankLayout, RankWindow } from '../../shared/RankWindow';
import { art } from '../art';
import { rankOfMountain } from '../rules';

export class BuZhouRankWindow extends RankWindow<{ type: EClimbType }> {
  title!: Label;

  protected get rankType(): ERankType {
    return rankOfMountain(this.initData.type);
  }

  protected get wording(): RankWording {
    return { caption: Locale('buzhou_challengeLevel'), value: ({ value }) => LocaleFormat('climb.layers', value) };
  }

  protected override onLoad(): void {
    super.onLoad();
    this.title.text = LocaleFormat(
      'buzhou_rank_title',
      LocaleDesc(dal.tploader.climbUnlockTpl.getTpl(this.initData.type).name()),
    );
    dal.rank.openRankInfoV2(this.rankType);
  }
}

export default prefab(BuZhouRankWindow, f => (
  <RankLayout
    bindTitle={f.title}
    background={art.range()}
    dress={leaningStep}
    corner={<HelpButton rule="buzhoushan" />}
    bindList={f.listView}
    bindOwn={f.own}
  />
));
