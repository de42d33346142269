import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { WaitBar } from '#features/speedUp/WaitBar';
import { MINUTE_MS } from '#framework/core/durations';
import { DateUtil } from '#framework/time/DateUtil';
import { TimerMgr } from '#framework/time/TimerMgr';
import { AttrChangeList } from '#model/attribute/view/AttrChangeList';
import { CostItemComp } from '#model/cell/CostItemComp';
import { followOwned } from '#model/followOwned';
import { InstallationConfigValueLO } from '#tables/home/InstallationConfigValueLO';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { CBaseView } from '#ui/base/CBaseView';
import { redKeyOf } from '#ui/frames/functionRed';
import { redPoint } from '#ui/frames/pieces';
import { arrangeView, bind, fitView } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, column, label, repeat, row, scroll, title, view } from '#ui/layout/pieces';
import { BuildingState } from '../../buildings/buildingStates';
import { InstallationModule } from '../../buildings/InstallationModule';
import { InstallationMsg } from '../../buildings/InstallationMsg';
import { InstallationNetCmd } from '../../buildings/InstallationNetCmd';
import type { InstallationVoData } from '../../buildings/InstallationVoData';
import { queueOf } from '../../queues/buildingWait';
import { InstallationSpeedUpQueueWin } from '../../queues/InstallationSpeedUpQueueWin';
import { TimeQueueHireWin } from '../../queues/TimeQueueHireWin';
import { TimeQueueModule } from '../../queues/TimeQueueModule';
import { TimeQueueMsg } from '../../queues/TimeQueueMsg';
import { TimeQueueNetCmd } from '../../queues/TimeQueueNetCmd';
import { TimeQueueType } from '../../queues/TimeQueueType';
import { effectChanges } from '../effects';
import { build, canRaise, leaveFor, requirementsOf } from '../requirements';
import { InsBuildSystemUpgradConditionItem } from './InsBuildSystemUpgradConditionItem';
import { InsBuildUpgradMainScene } from './InsBuildUpgradMainScene';

const { BUYABLE, UPGRADABLE, UNDER_CONSTRUCTION, UPGRADING, HIGHEST, UNMET } = BuildingState;
const headline = (text = ' ') => title(text, { color: Look.ink, size: TypeSize.large });

const InsBuildSystemUpgradViewH = bind(
  CBaseView,
  {
    panel: scroll(
      { gap: 0 },
      {
        unlockTF: headline(),
        titleTF: headline(),
        effectList: view(() => AttrChangeList),
        titleConTF: headline(),
        conditionPanel: repeat(() => InsBuildSystemUpgradConditionItem, { gap: 0 }),
      },
    ),
    jumpBtn: button(' ', { w: 280 }, { jumpRed: redPoint() }),
    upgradStateBox: column(
      { gap: 8 },
      {
        timeBar: view(() => WaitBar, { w: 520, h: 48 }),
        buttonRow: row(
          { gap: 24 },
          {
            immedCostBox: column(
              { gap: 4 },
              {
                immedCostItem: view(() => CostItemComp, {}, { isPriceOnly: true }),
                immedCompleteBtn: button('立即完成', { w: 232 }),
              },
            ),
            sureBox: column(
              { gap: 4 },
              {
                residueTimeTF: label('', { w: 232, h: 40, color: Look.fadedInk }),
                sureBtn: button('升级', { main: true, w: 232 }),
              },
            ),
          },
        ),
      },
    ),
  },
  { w: 640, h: 460, gap: 8 },
);

/** What the next level of a building brings, what it asks for, and the order to begin. */
@component('InsBuildSystemUpgradView')
export class InsBuildSystemUpgradView extends InsBuildSystemUpgradViewH {
  private slot: InstallationVoData | undefined;
  /** The level that the building had when the player came to raise it. */
  private level = 0;

  override regView(): void {
    this.regViewFun(InstallationModule.ins, InstallationMsg.INSTALLATION_UPDATE_LEVEL, this.updateView);
    this.regViewFun(TimeQueueModule.ins, TimeQueueMsg.TIME_QUEUE_UPDATE, this.updateView);
    followOwned(this, this.updateView);
  }

  override onShow(): void {
    this.setTap(() => this.go(), this.sureBtn);
    this.setTap(() => this.finishNow(), this.immedCompleteBtn);
    this.setTap(() => this.jump(), this.jumpBtn);
  }

  onUpdate(slot: InstallationVoData): void {
    this.slot = slot;
    this.level = slot.level;
    this.updateView();
    this.panel.scrollToTop();
  }

  getUpgradBtn(): Button {
    return this.sureBtn;
  }

  /** The main button, which shortens the wait while the building is raised. */
  getSpeedBtn(): Button {
    return this.sureBtn;
  }

  private get isAtWork(): boolean {
    const state = this.slot?.getState();
    return state === UNDER_CONSTRUCTION || state === UPGRADING;
  }

  /** What is left of the wait, or the whole of one that has not begun. */
  private get waitMs(): number {
    const { slot } = this;
    if (!slot?.isUnlock()) return 0;
    return this.isAtWork ? Math.max(0, slot.levelUpCdTime - TimerMgr.time) : 1000 * slot.levelLo.time;
  }

  /** The minutes that gold has to pay for: one that has begun counts. */
  private get minutes(): number {
    return Math.ceil(this.waitMs / MINUTE_MS);
  }

  private updateView(): void {
    const { slot } = this;
    if (!slot || !this.visible) return;
    if (this.isOver(slot)) {
      InsBuildUpgradMainScene.closeUI();
      return;
    }
    const isBuilt = slot.isBuildComplete();
    const isHighest = slot.getState() === HIGHEST;
    const { isAtWork } = this;
    this.unlockTF.text = `解锁${slot.name}`;
    this.unlockTF.node.visible = !isBuilt;
    this.titleTF.text = isHighest ? '满级效果' : isBuilt ? '升级效果' : '建设效果';
    const next = slot.getLevelLo(slot.level + 1);
    this.effectList.array = isBuilt ? effectChanges(slot.levelLo, next) : effectChanges(slot.levelLo);
    const titles = isBuilt ? ['升级中', '升级条件'] : ['建设中', '建设条件'];
    this.titleConTF.text = titles[isAtWork ? 0 : 1] ?? '';
    this.titleConTF.node.visible = !isHighest;
    this.conditionPanel.visible = !isAtWork && !isHighest;
    this.conditionPanel.show(requirementsOf(slot), (item, requirement) => item.setData(requirement));
    this.showJump(slot);
    this.upgradStateBox.visible = !isHighest;
    this.sureBtn.text = isAtWork ? '加速' : isBuilt ? '升级' : '建造';
    this.showWait(slot, isBuilt);
    this.layOut();
  }

  /**
   * The map celebrates, or the furniture has to be raised first. The map may have begun before this view hears of the
   * new level; if it stayed, the second of two quick taps would pay for the next one.
   */
  private isOver(slot: InstallationVoData): boolean {
    if (slot.isBuildFinish || slot.isUpgradFinish || slot.level > this.level) return true;
    return (
      slot.isUnlock() &&
      !this.isAtWork &&
      slot.getState() !== HIGHEST &&
      !slot.furnishing.checkSelfUpgradBaseIsAchieve()
    );
  }

  private showWait(slot: InstallationVoData, isBuilt: boolean): void {
    const { isAtWork } = this;
    this.timeBar.visible = isAtWork;
    this.timer.clear(this, this.showPrice);
    if (isAtWork) {
      const totalMs = isBuilt ? 1000 * slot.levelLo.time : 0;
      this.timeBar.show({ endTime: slot.levelUpCdTime, totalMs }, () => this.updateView());
      this.timer.loop(1000, this, this.showPrice);
    } else this.timeBar.stop();
    this.showPrice();
  }

  private showPrice(): void {
    const state = this.slot?.getState();
    this.residueTimeTF.text = `剩余时间 ${DateUtil.chineseCountDown(this.waitMs)}`;
    this.immedCostItem.setTimes(InstallationConfigValueLO.USE_GOLD_SPEED_UP_COSTS, this.minutes);
    this.immedCompleteBtn.gray = state === UNDER_CONSTRUCTION || state === UNMET;
  }

  private showJump({ baseLo }: InstallationVoData): void {
    const row = UiSettingLO.get(baseLo.upgradExeUnit?.data ?? '');
    this.jumpBtn.visible = !!row;
    if (!row) return;
    this.jumpBtn.text = row.title.split('|')[0] ?? '';
    this.jumpRed.redId = redKeyOf(row);
    this.jumpRed.updateShow();
  }

  /** The scrolling part takes what the others leave. */
  private layOut(): void {
    const { h } = this;
    fitView(this.node);
    this.h = h;
    arrangeView(this.node);
  }

  private jump(): void {
    const place = this.slot?.baseLo.upgradExeUnit;
    if (place) leaveFor(place);
  }

  private go(): void {
    const { slot } = this;
    if (!slot) return;
    if (this.isAtWork) InstallationSpeedUpQueueWin.openUI(slot);
    else if (!slot.isUnlock()) this.buildAndClose(slot);
    else if (canRaise(slot)) this.raise(slot);
  }

  private buildAndClose(slot: InstallationVoData): void {
    if (build(slot)) InsBuildUpgradMainScene.closeUI();
  }

  private raise(slot: InstallationVoData): void {
    if (!TimeQueueModule.ins.checkHasEmptyTimeQueue(TimeQueueType.INSTALLATION)) {
      TimeQueueHireWin.openUI(TimeQueueType.INSTALLATION);
      return;
    }
    if (InstallationNetCmd.ins.levelUp(slot)) InsBuildUpgradMainScene.closeUI();
  }

  /** Pays gold for what is left of the wait, without a question. */
  private finishNow(): void {
    const { slot, minutes } = this;
    const state = slot?.getState();
    if (!slot || state === UNDER_CONSTRUCTION) return;
    if ((state === UPGRADABLE || state === UNMET) && !canRaise(slot)) return;
    if (!(InstallationConfigValueLO.USE_GOLD_SPEED_UP_COSTS?.isEnough(true, minutes) ?? true)) return;
    const queue = state === UPGRADING ? queueOf(slot) : undefined;
    if (state === BUYABLE) this.buildAndClose(slot);
    else if (state === UPGRADABLE) InstallationNetCmd.ins.levelUp(slot, true);
    else if (queue) TimeQueueNetCmd.ins.useGoldToSpeedUp(queue, minutes);
  }
}
