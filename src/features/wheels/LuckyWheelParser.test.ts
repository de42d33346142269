import { expect, test } from 'vitest';
import { AdvertisementModule } from '#features/advertisement/AdvertisementModule';
import { AdvertisementType } from '#features/advertisement/AdvertisementType';
import { Timer } from '#framework/core/Timer';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { rows } from '#tables/core/TableWriter';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { AdvertisementConfigLO } from '#tables/shop/AdvertisementConfigLO';
import { isLit } from '#test/isLit';
import { useTables } from '#test/useTables';
import { LuckyWheelParser } from './LuckyWheelParser';

test('the spins for videos light the wheel again after midnight, though they are counted after its own reset', () => {
  useTables(
    rows(ActivityTypeConfigLO, [{ id: 1, clientType: 'WHEEL', activityType: 'LUCKY_WHEEL' }]),
    rows(UiSettingLO, [{ id: 'WHEEL' }]),
    rows(AdvertisementConfigLO, [{ id: AdvertisementType.LUCKY_WHEEL, dailyTimes: 2 }]),
  );
  ModuleMgr.ins.isInit = true;
  const videos = AdvertisementModule.ins;
  videos.onInit({ viewTimes: { [AdvertisementType.LUCKY_WHEEL]: 2 } });
  const wheel = new LuckyWheelParser();
  wheel.init({ id: 1, startTime: 0, rewardTime: Infinity, endTime: Infinity, content: {} });
  wheel.zeroUpdate();
  videos.onZeroHour();
  expect(isLit('WHEEL')).toBe(false);
  Timer.gSysTimer.step(16);
  expect(isLit('WHEEL')).toBe(true);
});
