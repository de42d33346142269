import { UiId } from '#framework/UiId';
import { StorageBoxMgr } from '#main/storage/StorageBoxMgr';
import type { Sample } from '../Sample';

/** The tab of this fund lies beyond the edge of the tab bar. */
export const sample: Sample = async ({ login }) => {
  await login();
  StorageBoxMgr.openBox('WELFARE_BOX', UiId.FUND_LIST);
};
