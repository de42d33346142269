import { BattleType } from '#battle/sim/data/BattleType';
import { BossPortrait } from '#battle/view/hud/preview/BossPortrait';
import { showEnemyFight } from '#battle/view/hud/preview/showEnemyFight';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { MainUIMgr } from '#framework/MainUIMgr';
import { ClickInterval } from '#framework/time/ClickInterval';
import { UiId } from '#framework/UiId';
import { followReconnection } from '#login/account/followReconnection';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerMsg } from '#model/player/PlayerMsg';
import { PrivilegeMgr } from '#model/privilege/PrivilegeMgr';
import { fitView } from '#ui/layout/bind';
import { allDifficulty, type Chapter, getDailySingleLosByDiff } from '../chapters';
import type { DailyCopyVoData } from '../DailyCopyVoData';
import { DailySingleModule } from '../DailySingleModule';
import { DailySingleMsg } from '../DailySingleMsg';
import { DailySingleNetCmd } from '../DailySingleNetCmd';
import { CopiesSelectWinH } from './CopiesSelectWin.h';

/** The next chapter of the daily copies, with its boss, and the sweep of the last one that is cleared. */
@component('CopiesSelectWin')
export class CopiesSelectWin extends CopiesSelectWinH {
  private portrait: BossPortrait | undefined;
  private kindId = 0;

  override onInit(): void {
    this.portrait = new BossPortrait(this.enemyRoleBox);
    this.addClick(this.attackBtn, this.attack);
    this.addClick(this.sweepBtn, this.sweep);
    this.addClick(this.kindsBtn, this.openKinds);
  }

  override regView(): void {
    const { ATTACK_FINISH, SWEEP_FINISH, ZERO_EVENT } = DailySingleMsg;
    this.regViewFun(DailySingleModule.ins, [ATTACK_FINISH, SWEEP_FINISH, ZERO_EVENT], this.redraw);
    this.regViewFun(PlayerModule.ins, PlayerMsg.PLAYER_FIGHT_CHANGE, this.redraw);
    this.regViewFun(PrivilegeMgr.ins, [PrivilegeMgr.UPDATED, PrivilegeMgr.EXPIRES], this.redraw);
    followReconnection(this, this.redraw);
  }

  /** Without the id of a kind the first is shown. */
  override onShow(kindId?: unknown): void {
    BattleRoomMgr.ins.show(BattleType.DAILY_SINGLE.name);
    this.kindId = Number(kindId) || 0;
    this.skipBox.show(DailySingleModule.ins.skip);
    this.redraw();
  }

  getSureBtn(): Button {
    return this.attackBtn;
  }

  getCloseBtn(): Button {
    return this.closeBtn;
  }

  private get kind(): DailyCopyVoData | undefined {
    const kinds = DailySingleModule.ins.getDailySingleList();
    return kinds.find(({ lo }) => lo.id === this.kindId) ?? kinds[0];
  }

  private redraw(): void {
    const { kind } = this;
    const shown = kind?.next ?? kind?.getSweepChapter();
    if (!kind || !shown) {
      App.log.warn('找不到关卡，请先检查配置');
      return;
    }
    const cost = kind.lo.attackCost;
    this.titleTF.text = kind.lo.name;
    this.kindsBtn.visible = DailySingleModule.ins.getDailySingleList().length > 1;
    this.attackBox.visible = !!kind.next;
    this.clearedTF.visible = !kind.next;
    this.rewardBox.array = shown.firstReward?.list;
    if (cost) this.attemptsView.showStamina(cost.code);
    this.showDifficulties(shown);
    this.showSweep(kind);
    void this.showBoss(shown);
    fitView(this.node);
  }

  private showDifficulties({ difficulty, id, name, type }: Chapter): void {
    const keys = allDifficulty(type);
    const place = getDailySingleLosByDiff(difficulty).findIndex((chapter) => chapter.id === id) + 1;
    this.diffBox.visible = keys.some(Boolean);
    this.diffBox.show(keys, (item, key) => item.setData(key, key === difficulty));
    this.levelNumTF.text = this.diffBox.visible ? `${place}` : name;
    this.chapterTF.text = this.diffBox.visible ? name : '';
  }

  private showSweep(kind: DailyCopyVoData): void {
    const sweepChapter = kind.getSweepChapter();
    const remainTimes = DailySingleModule.ins.getRemainTimes();
    const sweepCost = DailySingleModule.ins.getSweepCost();
    const hasPrice = !!sweepCost && remainTimes > 0;
    this.sweepOutBox.visible = !!sweepChapter;
    this.sweepNameTF.text = sweepChapter?.name ?? '';
    this.sweepRewardBox.array = sweepChapter?.reward?.list;
    this.costBox.visible = hasPrice;
    if (sweepCost) this.costBox.setCost(sweepCost);
    this.sweepBtn.text = remainTimes <= 0 ? '达到上限' : hasPrice ? '扫荡' : '免费扫荡';
    this.freeSweepBtn.setData({
      type: kind.lo.adType,
      usedUpText: '次数已经用尽',
      mayWatch: () => !DailySingleNetCmd.ins.sweepLock.isLocked,
      onWatched: () => this.sweepFor(true),
    });
  }

  private openKinds(): void {
    this.closeSelf();
    MainUIMgr.ins.openFun(UiId.COPIES);
  }

  private async showBoss({ enemy }: Chapter): Promise<void> {
    this.fightTF.text = '查探中……';
    const boss = await this.portrait?.showMonster(enemy);
    if (!boss) return;
    showEnemyFight(this.fightTF, boss.lineup);
  }

  @ClickInterval(500)
  private attack(): void {
    const { kind } = this;
    if (kind?.next && kind.checkEnter(kind.next)) DailySingleNetCmd.ins.enter(kind.next.id);
  }

  private sweep(): void {
    const remainTimes = DailySingleModule.ins.getRemainTimes();
    const sweepCost = DailySingleModule.ins.getSweepCost();
    if (remainTimes <= 0) App.tips.toast('今日扫荡次数已用完！');
    else if (!sweepCost || sweepCost.isEnough(true)) this.sweepFor(false);
  }

  private sweepFor(viewAd: boolean): void {
    const chapter = this.kind?.getSweepChapter();
    if (chapter) DailySingleNetCmd.ins.sweep(chapter.id, viewAd);
  }
}
