import type { ConfigFile } from '#config/configFiles';
import type { Row } from './Feature';

export type Key = number | string;
/** A row whose fields are only known by their names. */
export type Plain = Readonly<Record<string, unknown>>;

/** For rows whose first field is not the key: the fields that make it, and what stands between them. */
const KEYS: { readonly [F in ConfigFile]?: readonly [separator: string, ...fields: (keyof Row<F> & string)[]] } = {
  adventureNews: ['', 'level'],
  climb: ['_', 'type', 'layer'],
  contractRule: ['.', 'contractId', 'benefitCode'],
  // Its `id` counts the waves of all tiers.
  exerciseLandBoss: ['.', 'group', 'id'],
  experienceRankMail: ['.', 'rankType', 'rank'],
  gmRule: ['.', 'vipLevel', 'benefitCode'],
  godFightReward: ['_', 'cross', 'season', 'rank'],
  mapConfig: ['', 'mapId'],
  roleEquipCamp: ['.', 'camp', 'quality'],
  roleEquipIntensify: ['.', 'intensifyId', 'level'],
  rolePosOpen: ['.', 'type', 'pos'],
  roleTalent: ['.', 'roleId', 'qualityLevel'],
  roleTrain: ['.', 'genius', 'qualityLevel'],
  stageMapInfo: ['', 'mapId'],
  talentLevel: ['_', 'pos', 'level'],
  vipRule: ['.', 'vipLevel', 'benefitCode'],
};

/** The key of a row, as a text. */
export function keyOf(file: ConfigFile, firstField: string, row: Plain): string {
  const [separator, ...fields] = KEYS[file] ?? ['', firstField];
  return String(row.key ?? fields.map(field => row[field] ?? 0).join(separator));
}
