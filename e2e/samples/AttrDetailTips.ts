import { AttrDetailTips } from '#model/tips/detail/AttrDetailTips';
import { TipsMgr } from '#ui/tips/TipsMgr';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ root, login }) => {
  await login();
  await TipsMgr.show(root, AttrDetailTips, 'CRITICAL');
};
