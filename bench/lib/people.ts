import { world } from '#content/world';
import { ERankType } from '#enums';
import { RankV2Service } from '#protocol/rankV2';
import { createServer } from '#server/createServer';
import { Content } from '#server/frame/Content';
import { DAY } from '#server/frame/days';
import { Store } from '#server/frame/Store';
import { stillClock } from '#server/testing/startServer';
import { Visitor } from '#server/testing/Visitor';
import { median } from './median';

const SERVERS = 15;
const PAGES = 200;
const DAYS_AWAY = 60;

async function timed(work: () => Promise<unknown>): Promise<number> {
  const start = performance.now();
  await work();
  return performance.now() - start;
}

async function askForPage(visitor: Visitor, page: number): Promise<void> {
  visitor.service(RankV2Service).OpenRankInfoV2({ rankType: ERankType.POWER, page });
  await visitor.hearUntil('GetRankInfoV2');
}

/** What the computer-run players cost, in the sample world. */
export async function measurePeople(print: (name: string, value: number) => void): Promise<void> {
  const content = new Content(world);
  // On a clock that stands still, the calendar catches up in one go.
  const start = (seed: number) => createServer({ clock: stillClock, store: new Store(), content, seed });

  // The first login of a day works out everybody's power; the second one finds it done.
  const firstLogins: number[] = [];
  for (let run = 0; run < SERVERS; run++) {
    const server = start(run);
    const [first, second] = ['first', 'second'].map(name => new Visitor(server, name));
    firstLogins.push((await timed(() => first.enter())) - (await timed(() => second.enter())));
  }
  print('server.people_ms', median(firstLogins));

  const server = start(0);
  const visitor = new Visitor(server);
  await visitor.enter();
  const pages: number[] = [];
  for (let request = 0; request < PAGES; request++)
    pages.push(await timed(() => askForPage(visitor, 1 + (request % 2))));
  print('server.rank_page_ms', median(pages));

  const catchUp = async () => {
    server.calendar.moveAhead(DAYS_AWAY * DAY);
    await askForPage(visitor, 1);
  };
  print('server.catch_up_ms', await timed(catchUp));
}
