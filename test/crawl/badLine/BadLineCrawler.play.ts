import { expect, test, vi } from 'vitest';
import { WingModule } from '#features/wing/WingModule';
import { WingNetCmd } from '#features/wing/WingNetCmd';
import { RequestLock } from '#framework/RequestLock';
import { BagModule } from '#model/bag/BagModule';
import { CurrencyMgr } from '#model/wallet/CurrencyMgr';
import { BadLineCrawler } from './BadLineCrawler';

/** Feeds the wing on a bad line. */
async function findings(): Promise<string> {
  const crawler = new BadLineCrawler('veteran', 0);
  await crawler.follow({ uiId: 'WING', steps: ['oneKeyUpgradeBtn'] });
  expect([...crawler.findings.commands.keys()]).toEqual(['Wing.WING_UP_LV']);
  return [...crawler.findings.errors.keys()].join('\n');
}

test('a sound button passes', async () => {
  expect(await findings()).toBe('');
});

/** Does something more with each level-up, before it is sent. */
function beforeSending(deed: () => void): void {
  const { wingUpLv } = WingNetCmd.prototype;
  vi.spyOn(WingNetCmd.prototype, 'wingUpLv').mockImplementation(function (this: WingNetCmd, ...args) {
    deed();
    wingUpLv.apply(this, args);
  });
}

/** A flag in place of the lock, which only these replies clear. */
function waitForReply(clears: (code: number) => boolean): void {
  const busy = new WeakSet<WingNetCmd>();
  vi.spyOn(WingNetCmd.prototype, 'wingUpLv').mockImplementation(function (this: WingNetCmd, times, onGain) {
    if (busy.has(this)) return;
    busy.add(this);
    this.netWingUpLv(times, ({ code, content }) => {
      if (clears(code)) busy.delete(this);
      if (code === 0 && content) WingModule.ins.upgradeS2C(content.infoVo, onGain);
    });
  });
}

function keepFirstLoginData(): void {
  const { onInit } = WingModule.prototype;
  vi.spyOn(WingModule.prototype, 'onInit').mockImplementation(function (this: WingModule, info) {
    if (!this.moduleInit) onInit.call(this, info);
  });
}

test.each<[fault: string, plant: () => unknown, finding: RegExp]>([
  ['no lock', () => vi.spyOn(RequestLock.prototype, 'isLocked', 'get').mockReturnValue(false), /twice: .* once more/],
  ['a cost that is not written', () => vi.spyOn(BagModule.prototype, 'writeCost').mockReturnValue(), /twice: .*bag/],
  [
    'a price taken before the reply',
    () => beforeSending(() => CurrencyMgr.ins['change']('GOLD', -5)),
    /refused: .*wallet.GOLD/,
  ],
  ['a flag that a refusal leaves set', () => waitForReply((code) => code === 0), /refused: its button is dead/],
  ['a flag that a lost line leaves set', () => waitForReply(() => true), /arrived: .* dead\n.*carried out: .* dead/],
  ['a model that ignores new login data', keepFirstLoginData, /carried out: .*wings/],
])('the crawler finds %s', async (_, plant, finding) => {
  plant();
  expect(await findings()).toMatch(finding);
});
