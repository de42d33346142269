import { component } from '#engine/scene/ClassRegistry';
import { Listener } from '#framework/core/Listener';
import { UiId } from '#framework/UiId';
import { GuideMgr } from '#main/guides/GuideMgr';
import { GuideTriggerMgr } from '#main/guides/GuideTriggerMgr';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitView } from '#ui/layout/bind';
import { repeat, title } from '#ui/layout/pieces';
import { closeWithGuild } from '../closeWithGuild';
import { ExpeditionMgr } from '../hall/ExpeditionMgr';
import { type Expedition, ExpeditionItem } from './ExpeditionItem';

const EXPEDITIONS: readonly Expedition[] = [
  { uiId: UiId.CORPS_BOSS, color: 'orange', emblem: 'hooded-figure' },
  { uiId: UiId.CORPS_MATCH, color: 'purple', emblem: 'crossed-swords' },
  { uiId: UiId.GUARD, color: 'green', emblem: 'camel' },
  { uiId: UiId.FAMOUS_BOSS, color: 'red', emblem: 'devil-mask' },
  { uiId: UiId.GUARD_RECORD, color: 'blue', emblem: 'scroll-unfurled' },
];

const ExpeditionSceneH = bind(CBaseWin, {
  titleTF: title('帮派活动'),
  contentBox: repeat(() => ExpeditionItem, { w: 560, gap: 12 }),
});

/** The activities with hours that a guild takes part in. */
@component('ExpeditionScene')
export class ExpeditionScene extends ExpeditionSceneH {
  override regView(): void {
    closeWithGuild(this);
    for (const model of ExpeditionMgr.ins.models) this.regViewFun(model, Listener.ANY_CHANGE, this.draw);
  }

  override onRefresh(): void {
    this.draw();
    fitView(this.node);
    // A step of a guide may point at what stands here only now.
    GuideMgr.ins.upDis();
    GuideTriggerMgr.ins.upDis();
  }

  private draw(): void {
    const known = EXPEDITIONS.filter(({ uiId }) => UiSettingLO.has(uiId));
    this.contentBox.show(known, (item, expedition) => item.setData(expedition));
  }
}
