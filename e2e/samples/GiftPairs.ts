import { ActivityModule } from '#features/activity/ActivityModule';
import { LimitGiftParser } from '#features/gifts/limit/LimitGiftParser';
import { NewServiceGiftPairView } from '#features/smallActivities/view/NewServiceGiftPairView';
import { UiId } from '#framework/UiId';
import { createView } from '#ui/layout/bind';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ root, login }) => {
  await login();
  const pairs = createView(NewServiceGiftPairView);
  const shop = ActivityModule.ins.getActivityByUiId(UiId.ONE_TIME_ONLY_MALL, LimitGiftParser);
  if (shop) pairs.setParser(shop);
  root.addChildLast(pairs);
};
