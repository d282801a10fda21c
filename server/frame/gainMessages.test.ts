import { expect, test } from 'vitest';
import { RewardItemInfo } from '#protocol/records';
import { message, type RecordClass } from '#protocol/wire';
import { services } from '../testing/services';
import { gainMessages } from './gainMessages';

/**
 * Messages that hold things but tell of no gain: states, which each reconnect brings again, and answers to questions.
 * Only the first one tells of a gain if it has a result.
 */
const others = `
  AutoStageFightInfoMsg EndlessTowerInfo EndlessTowerRecruitInfo EndlessTowerRecruitReplace GetHangUpDropMsg GetHangUpMsg
  GetMailMsg GetRebornRolesResponse ServerFightMsg SurveyResponse SurveySubmitResponse`;

const holdsThings = ({ members }: RecordClass): boolean =>
  members.some(({ record }) => record === RewardItemInfo || (record !== undefined && holdsThings(record)));

test('a message that brings things is sent again when it was lost, or is known to tell no gain', () => {
  const told = services.flatMap(({ rows }) => Object.entries(rows.on));
  const holding = told.filter(([, [, of]]) => holdsThings(typeof of === 'function' ? of : message(of)));
  const rest = holding.filter(([, [id]]) => !gainMessages.has(id)).map(([name]) => name);
  expect(rest.sort()).toEqual(others.trim().split(/\s+/));
});
