import { expect, test, vi } from 'vitest';
import { VIDEO_FOR_CAT } from '#features/fortuneCat/fortuneCat.hints';
import { VIDEO_GIFT } from '#features/gifts/common/commonGifts.hints';
import type { WingLevel } from '#features/wing/records';
import { WingModule } from '#features/wing/WingModule';
import { WingNetCmd } from '#features/wing/WingNetCmd';
import { RequestLock } from '#framework/requests/RequestLock';
import { BagModule } from '#model/bag/BagModule';
import { BackpackBatchUseWin } from '#model/bag/view/BackpackBatchUseWin';
import { CurrencyMgr } from '#model/wallet/CurrencyMgr';
import { receive, type Way } from '../journey';
import { BadLineCrawler } from './BadLineCrawler';

const FEED_WING: Way = { uiId: 'WING', steps: ['oneKeyUpgradeBtn'] };
const OPEN_ALL: Way = { uiId: 'BACKPACK', steps: ['openAllBtn', 'useBtn'] };
const CHOOSE_PRIZE: Way = { uiId: 'LOULAN_BOX', steps: ['chargeBtn', receive('2_1104_5'), 'checkBtn'] };

/** Follows the way, and gives the errors that were found, then the warnings. */
async function findings(way = FEED_WING): Promise<string> {
  const crawler = new BadLineCrawler('veteran', 0);
  await crawler.follow(way);
  const { commands, errors, warnings } = crawler.findings;
  expect(commands.size).toBeGreaterThan(0);
  return [...errors.keys(), ...warnings.keys()].join('\n');
}

test.each<[button: string, way: Way]>([
  ['a level-up', FEED_WING],
  ['a preview that waits for its reply', OPEN_ALL],
  ['a list that redraws after replies', { uiId: 'FEATURES_PREVIEW', steps: ['FeaturesPreviewItem#1/drawBtn'] }],
  ['a claim after a video', { uiId: 'DAY_GIFT', steps: ['drawBtn'] }],
  ['a gift for a video', VIDEO_GIFT],
  ['a refresh for a video', VIDEO_FOR_CAT],
  ['a choice whose way brings something', CHOOSE_PRIZE],
])('%s bears a bad line', async (_, way) => {
  expect(await findings(way)).toBe('');
});

/** Has each level-up do something more before it is sent. */
function beforeSending(deed: () => void): void {
  const { wingUpLv } = WingNetCmd.prototype;
  vi.spyOn(WingNetCmd.prototype, 'wingUpLv').mockImplementation(function (this: WingNetCmd, ...args) {
    deed();
    wingUpLv.apply(this, args);
  });
}

/** Guards the button by a flag in place of the lock; only these replies clear it. */
function waitForReply(clears: (code: number) => boolean): void {
  const busy = new WeakSet<WingNetCmd>();
  vi.spyOn(WingNetCmd.prototype, 'wingUpLv').mockImplementation(function (this: WingNetCmd, times, onGain) {
    if (busy.has(this)) return;
    busy.add(this);
    const onReply = (code: number) => void (clears(code) && busy.delete(this));
    const onDone = ({ infoVo }: { infoVo: WingLevel }) => {
      onReply(0);
      WingModule.ins.upgradeS2C(infoVo, onGain);
    };
    this.netWingUpLv(times, onDone, onReply);
  });
}

function keepFirstLoginData(): void {
  const { onInit } = WingModule.prototype;
  vi.spyOn(WingModule.prototype, 'onInit').mockImplementation(function (this: WingModule, info) {
    if (!this.moduleInit) onInit.call(this, info);
  });
}

/** The button never works again once login data has brought more than the model knew. */
function hangOnNews(): void {
  const { onInit } = WingModule.prototype;
  vi.spyOn(WingModule.prototype, 'onInit').mockImplementation(function (this: WingModule, info) {
    if (this.moduleInit && info?.lvVo.exp !== this.getCurExp()) vi.spyOn(WingNetCmd.ins, 'wingUpLv').mockReturnValue();
    onInit.call(this, info);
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
  ['a flag that a lost line leaves set', () => waitForReply(() => true), /arrived: its button is dead/],
  ['a button that a lost reply leaves dead', hangOnNews, /carried out: its button is dead/],
  ['a model that ignores new login data', keepFirstLoginData, /carried out: .*wings.*still shows/s],
])('the crawler finds %s', async (_, plant, finding) => {
  plant();
  expect(await findings()).toMatch(finding);
});

test('the crawler warns of a window that only a reply closes', async () => {
  vi.spyOn(BackpackBatchUseWin.prototype, 'regView').mockReturnValue();
  expect(await findings(OPEN_ALL)).toMatch(/carried out: BackpackBatchUseWin stays open/);
});
