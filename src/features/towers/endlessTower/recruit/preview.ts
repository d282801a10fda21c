import { groupBy } from '#config/groupBy';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { marked } from '#core/text/richText';
import { type EGeniusType, EHeadResType } from '#enums';
import type { Locks, PreviewData } from '#features/recruitment/recruit/preview/RecruitYuLanWindow';
import { BASE_POOL, EEndlessType, endlessRecruits, poolKeyOf } from '../rules';

/** The tower's own orange cannot be read on the preview's paper. */
const STRESS = '#B8432F';

interface LaterRecruit {
  readonly recruitId: number;
  /** Says when it comes. */
  readonly titleStr: string;
}

function currentRecruitId(type: EEndlessType): number {
  const { recruitId, nextRecruitLevel } = dal.endlessTower.endlessTowerInfo;
  if (type === EEndlessType.RECRUIT) return recruitId;
  return dal.tploader.endlessTowerTpl.getEndlessTowerRecruit(nextRecruitLevel)?.recruitId() ?? 0;
}

function laterEndlessRecruits(): LaterRecruit[] {
  const all = endlessRecruits(dal.tploader);
  const current = all.findLast(({ recruitId }) => recruitId === currentRecruitId(EEndlessType.RECRUIT));
  return all
    .filter(({ step }) => current !== undefined && step > current.step)
    .map(({ step, recruitId }) => ({
      recruitId,
      titleStr: LocaleFormat('endlessTower.recruit.unlock.tips2', marked(`<color=${STRESS}>${step}</color>`)),
    }));
}

function laterTowerRecruits(): LaterRecruit[] {
  const tower = dal.endlessTower;
  return [...dal.tploader.endlessTowerTpl.getEndlessTowerRecruitMap().values()]
    .filter(row => row.level() > tower.endlessTowerInfo.nextRecruitLevel)
    .map(row => {
      const layer = tower.getEndlessTowerLayerName(row.level(), row.showLayer() - 1, { levelColorStr: STRESS });
      return { recruitId: row.recruitId(), titleStr: LocaleFormat('endlessTower.recruit.unlock.tips', marked(layer)) };
    });
}

const rolesIn = (key: string | undefined): number[] =>
  dal.tploader.recruitPoolTpl
    .getRecruitPoolList(key ? [key] : [])
    .filter(row => row.itemType() === EHeadResType.ROLE)
    .map(row => row.itemId());

/** The roles that later recruits add to a pool. Each stands once, under the first recruit that holds it. */
function getLockRecruitData(type: EEndlessType, poolKey: string): Locks {
  const listed = new Set(rolesIn(poolKey));
  const locks = new Map<EGeniusType, { titleStr: string; roleIdList: number[] }[]>();
  for (const { recruitId, titleStr } of type === EEndlessType.RECRUIT ? laterEndlessRecruits() : laterTowerRecruits()) {
    const added = rolesIn(poolKeyOf(dal.tploader, recruitId)).filter(id => !listed.has(id));
    const rows = added.flatMap(id => dal.tploader.roleTpl.getRoleTpl(id) ?? []);
    for (const [genius, roles] of groupBy(rows, row => row.genius())) {
      locks.set(genius, [...(locks.get(genius) ?? []), { titleStr, roleIdList: roles.map(row => row.id()) }]);
    }
    for (const id of added) listed.add(id);
  }
  return locks;
}

/** Who can be drawn from a pool now, and who later. Nothing where the rows name no pool. */
export function previewOf(type: EEndlessType): PreviewData | undefined {
  const key = poolKeyOf(dal.tploader, currentRecruitId(type));
  return key ? { typeList: [[BASE_POOL, key]], lockRecruitList: [getLockRecruitData(type, key)] } : undefined;
}
