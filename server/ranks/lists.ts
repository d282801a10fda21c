import { ERankType } from '#enums';
import { powerOfPlayer } from '../owned/power';
import { arrivalOf, reachOf } from '../people/computerRun';
import { stageAt } from '../people/Person';
import { madeUpScores } from './madeUpScores';
import { RankList } from './RankList';

export const powerList = new RankList(ERankType.POWER, { madeUpScores: madeUpScores(powerOfPlayer) });

export const campaignList = new RankList(ERankType.CAMPAIGN, {
  madeUpScores: madeUpScores(player => stageAt(reachOf(player)), arrivalOf),
});
