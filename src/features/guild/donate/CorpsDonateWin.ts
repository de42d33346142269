import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { dayStartOf } from '#framework/time/midnights';
import { followReconnection } from '#login/account/followReconnection';
import { GuideMgr } from '#main/guides/GuideMgr';
import { followOwned } from '#model/followOwned';
import { ChestTips } from '#model/tips/detail/ChestTips';
import { CorpsDonateSettingLO } from '#tables/guild/CorpsDonateSettingLO';
import { Look } from '#ui/layout/look';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { CorpsLogType } from '../CorpsLogType';
import { CorpsModule } from '../CorpsModule';
import { CorpsMsg } from '../CorpsMsg';
import { CorpsNetCmd } from '../CorpsNetCmd';
import { closeWithGuild } from '../closeWithGuild';
import { playersOf } from '../hall/corpsLogText';
import type { CorpsLog } from '../records';
import { CorpsDonateWinH } from './CorpsDonateWin.h';

/** A list scrolled so near to its end goes on to the newest record. */
const END_SLACK = 40;

/** What the members give to their guild, and what its activity of the day pays them. */
@component('CorpsDonateWin')
export class CorpsDonateWin extends CorpsDonateWinH {
  private selectedId: number | undefined;

  static override openUI(): void {
    if (CorpsModule.ins.hasCrops) super.openUI();
    else App.tips.toast('请先加入帮派');
  }

  override regView(): void {
    closeWithGuild(this);
    const { CORPS_ACTIVE_REWARD, CORPS_EXP_UP, CORPS_INFO_UP, CORPS_UP_LEVEL, DAILY_CORPS_ACTIVE, ZORE_HOUR } =
      CorpsMsg;
    this.regViewFun(
      CorpsModule.ins,
      [CORPS_ACTIVE_REWARD, CORPS_EXP_UP, CORPS_INFO_UP, CORPS_UP_LEVEL, DAILY_CORPS_ACTIVE, ZORE_HOUR],
      this.draw,
    );
    this.regViewFun(CorpsModule.ins, [ZORE_HOUR, CorpsMsg.CORPS_LOG_UP], this.loadRecords);
    followOwned(this, this.drawChoice);
    followReconnection(this, this.loadRecords);
  }

  override onShow(): void {
    this.addClick(this.donateBtn, this.donate);
    this.recordPanel.clear();
    this.draw();
    this.loadRecords();
  }

  override onHide(): void {
    this.selectedId = undefined;
    CorpsModule.ins.noteDonationSeen();
  }

  /** For guides. */
  getDonateBtn() {
    return this.donateBtn;
  }

  private draw(): void {
    const { corpsVo, corpsLv, isTopLevel, levelProgress } = CorpsModule.ins;
    this.corpsLvTF.text = `等级 ${corpsLv}`;
    this.levelHintTF.text = isTopLevel ? '帮派已达最高等级' : '建设可提升帮派等级';
    this.proBar.progress = levelProgress.share;
    this.expTF.text = `建设 ${levelProgress.text}`;
    this.activePlate.show(corpsVo?.dailyActive ?? 0, '今日活跃');
    this.drawBoxes(corpsVo?.dailyActive ?? 0);
    this.drawChoice();
  }

  private drawBoxes(dailyActive: number): void {
    const { dayBoxes } = CorpsModule.ins;
    const milestones = dayBoxes.rows.map((row, place) => ({
      threshold: row.active,
      prize: {
        reward: `normal_chest_${Math.min(5, place + 2)}`,
        state: dayBoxes.stateOf(row),
        onClaim: () => CorpsNetCmd.ins.drawActiveReward(row.id),
        onPreview: () => {
          const chest = this.activeBar.markerAt(place) ?? this.activeBar;
          void TipsMgr.show(chest, ChestTips, { name: `今日活跃${row.active}`, rewardList: row.rewards });
        },
      },
    }));
    this.activeBar.show(dailyActive, milestones);
  }

  /** At first the first gift is chosen that can still be given. The choice stays while the window is open. */
  private drawChoice(): void {
    const rows = CorpsDonateSettingLO.getAll();
    const { donateMap } = CorpsModule.ins;
    const canDonate = (id: number) => CorpsModule.ins.isCanDonate(id);
    this.selectedId ??= (rows.find(({ id }) => canDonate(id)) ?? rows[0])?.id;
    this.donatePanel.show(rows, (item, row) => {
      item.setData(row, row.id === this.selectedId);
      item.setTap(() => this.choose(row.id));
    });
    const chosen = rows.find(({ id }) => id === this.selectedId);
    if (!chosen) return;
    const { id, timesLimit, costItems } = chosen;
    if (costItems) this.costItem.setCost(costItems);
    this.reminTimesTF.text = `该档位今日剩余次数：${timesLimit - (donateMap[id] ?? 0)}/${timesLimit}`;
    this.reminTimesTF.fontColor = canDonate(id) ? Look.jade : Look.fadedInk;
  }

  private choose(id: number): void {
    this.selectedId = id;
    this.drawChoice();
  }

  private donate(): void {
    GuideMgr.ins.submitTaskOf('CorpsDonateGuide');
    const row = CorpsDonateSettingLO.get(this.selectedId ?? 0);
    if (!row || !CorpsModule.ins.isCanDonate(row.id)) App.tips.toast('该捐献已达上限');
    else if (row.costItems?.isEnough(true)) CorpsNetCmd.ins.corpsDonate(row.id, (logs) => this.showRecords(logs, true));
  }

  private loadRecords(): void {
    CorpsNetCmd.ins.loadCorpsLogs((logs) => this.showRecords(logs));
  }

  /** The newest stands last, and is in sight unless it is another member's and the player reads further up. */
  private showRecords(logs: readonly CorpsLog[], isOwn = false): void {
    const { scrollOffset, scrollMaxOffset } = this.recordPanel;
    const isAtEnd = scrollOffset.y >= scrollMaxOffset.y - END_SLACK;
    const today = dayStartOf();
    const records = logs
      .filter(({ type, createdAt }) => type === CorpsLogType.DONATE.name && createdAt >= today)
      .sort((a, b) => a.createdAt - b.createdAt)
      .map(({ content, createdAt }) => ({ time: createdAt, text: playersOf(content)[0]?.name ?? '' }));
    this.recordPanel.array = records;
    if (isOwn || isAtEnd) this.recordPanel.tweenTo(records.length - 1, 200);
  }
}
