import { UiId } from '#framework/UiId';
import { EnterGameSteps } from '#login/flow/EnterGameSteps';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrSourceType } from '#model/attribute/AttrSourceType';
import { UIHooks } from '#ui/UIHooks';
import type { FeatureEntry } from '../FeatureEntry';
import { BannerMsgMgr } from './banner/BannerMsgMgr';
import { DailyModule } from './daily/DailyModule';
import { DailyMsg } from './daily/DailyMsg';
import { DailyTaskWin } from './daily/view/DailyTaskWin';
import { BoundaryModule } from './realm/BoundaryModule';
import { BoundaryWin } from './realm/view/BoundaryWin';
import { TaskModule } from './TaskModule';
import { TaskMsg } from './TaskMsg';
import './mission/MissionNetCmd';
import './TaskNetCmd';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { realmConditions } from './realm/conditions';
import { trunkConditions } from './trunk/conditions';
import { TaskTrunkModule } from './trunk/TaskTrunkModule';
import { TaskTrunkMsg } from './trunk/TaskTrunkMsg';

export const entry: FeatureEntry = {
  opens(r) {
    r.regOpenView(UiId.DAILY_TASK_ENTER, DailyTaskWin);
    r.regOpenView(UiId.BOUNDARY, BoundaryWin);
  },
  menuEvents(r) {
    r.reg(DailyModule.ins, ...Object.values(DailyMsg));
    r.reg(TaskModule.ins, TaskMsg.TASK_STEP);
    r.reg(TaskTrunkModule.ins, TaskTrunkMsg.TRUNKTASK_REFENCE);
  },
};

export function register(): void {
  ConditionMgr.register({ ...trunkConditions, ...realmConditions });
  AttributeMgr.ins.register(AttrSourceType.BOUNDARY, () => BoundaryModule.ins.getAttr());
  EnterGameSteps.fill({ createTaskBanner: BannerMsgMgr.init });
  UIHooks.suspenses.add(BannerMsgMgr.isTelling);
}
