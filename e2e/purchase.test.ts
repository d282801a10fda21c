import { expect, onTestFinished, test } from 'vitest';
import { EWeekMonthGiftType } from '#enums';
import type { Player } from '#server/frame/Player';
import { payments } from '#server/owned/payments';
import { advance } from '#server/progress/advance';
import { veteran } from '#server/progress/Progress';
import { launchChromium } from '../scripts/lib/chromium.mjs';
import { GameHost } from './GameHost';
import { GamePage } from './GamePage';

/** In the middle of a reward may stand a thing with tips: so its foot is tapped. */
const REWARD = '点击空白处关闭';
/** What to tap to close the popups that may come between the login and the main screen. */
const GREETINGS = [REWARD, 'UI BtnClose'];

test('a pack is paid with the development payment, which the page posts to the server', async () => {
  const host = new GameHost();
  await host.start();
  onTestFinished(() => host.stop());
  const browser = await launchChromium();
  onTestFinished(() => browser.close());
  let buyer: Player;
  host.game.onNewPlayer = player => {
    buyer = player;
    advance(player, veteran);
  };
  const spent = () => host.game.run(() => payments(buyer).totalRecharge);

  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  const game = new GamePage(page);
  await page.goto(host.address);
  await game.enterAs('散财童子');
  await game.read('MenuFrame', '历练');
  await game.tapUntil('ShangHangMainWindow', ...GREETINGS, 'Side_SHANGHANG');
  const before = spent();

  // A reward that waited for the window may come over it at any time.
  await game.tapUntil('ShangHangLingYvPanel', REWARD, `ShangHangMainWindow TabItem${EWeekMonthGiftType.VIP}`);
  await game.tapUntil('ShangHangPopupWindow', REWARD, 'ShangHangLingYvPanel 1 BtnBuy');
  await game.tap('ShangHangPopupWindow BtnBuy');
  await game.read('ConfirmWindow', '不收取任何真实货币');
  expect(spent()).toBe(before);
  await game.tap('ConfirmWindow BtnOK');
  await game.find('GainRechargeWindow');
  expect(spent() - before).toBe(3000);
});
