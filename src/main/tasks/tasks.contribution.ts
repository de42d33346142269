import { UIHooks } from '#ui/UIHooks';
import type { FeatureEntry } from '../FeatureEntry';
import { BannerMsgMgr } from './banner/BannerMsgMgr';
import { TaskModule } from './TaskModule';
import { TaskMsg } from './TaskMsg';
import './TaskNetCmd';
import { TaskTrunkModule } from './trunk/TaskTrunkModule';
import { TaskTrunkMsg } from './trunk/TaskTrunkMsg';

export const entry: FeatureEntry = {
  menuEvents(r) {
    r.reg(TaskModule.ins, TaskMsg.TASK_FINISH, TaskMsg.TASK_REFENCE);
    r.reg(TaskTrunkModule.ins, TaskTrunkMsg.TRUNKTASK_REFENCE);
  },
};

export function register(): void {
  UIHooks.initBanner = () => void BannerMsgMgr.init();
}
