import { BattleResult } from '#battle/sim/data/BattleResult';
import { component } from '#engine/scene/ClassRegistry';
import { FightRecordItem } from '#features/fightRecords/FightRecordItem';
import { App } from '#framework/App';
import { followReconnection } from '#login/account/followReconnection';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { button, column, label, list, stack, title, view } from '#ui/layout/pieces';
import { type FightingAddition, GroupFightingModule } from '../GroupFightingModule';
import { GroupFightingNetCmd } from '../GroupFightingNetCmd';
import { QuickFightingResultConfig } from '../GroupFightingResultConfig';
import type { FightingOpponent, FightingRecord, FightingResult } from '../records';
import { isPromotion, nextStage, shownStage, stageOf } from '../stages';
import { GroupFightingMatchView } from './GroupFightingMatchView';
import { GroupFightingStageItem } from './GroupFightingStageItem';
import { GroupFightingVictoryUpStageScene } from './GroupFightingVictoryUpStageScene';
import { placeOf, recordRow } from './recordRow';

const START_MS = 600;
const PAUSE_MS = 1000;
/** A battle whose replies don't come ends the series. */
const LONGEST_BOUT_MS = 20_000;

const GroupFightingQuickBattleRecordWinH = bind(
  CBaseWin,
  {
    titleTF: title('快捷挑战'),
    boutBox: stack(
      { w: 560, h: 400 },
      {
        summaryBox: column(
          { gap: 8 },
          { stageItem: view(() => GroupFightingStageItem), nameTF: label(''), summaryTF: label('') },
        ),
        matchView: view(() => GroupFightingMatchView),
      },
    ),
    list: list(() => FightRecordItem, { h: 440, gap: 8, empty: '拔剑出鞘，胜负将分' }),
    sureBtn: button('中断'),
  },
  { frame: 'dialog' },
);

/** A series of quick battles. It can only be left once it has ended. */
@component('GroupFightingQuickBattleRecordWin')
export class GroupFightingQuickBattleRecordWin extends GroupFightingQuickBattleRecordWinH {
  override modalClick = false;
  private times = 0;
  private isStopped = false;
  private isOver = false;
  private records: FightingRecord[] = [];
  private oldStage: FightingAddition['oldStage'];
  private stage: FightingAddition['stage'];

  override regView(): void {
    followReconnection(this, this.end);
  }

  override onShow(): void {
    this.addClick(this.sureBtn, () => (this.isOver ? this.leave() : this.stop()));
  }

  override onRefresh(opponent: FightingOpponent, times: number): void {
    const { stage } = GroupFightingModule.ins.player ?? {};
    this.times = times;
    this.isStopped = this.isOver = false;
    this.records = [];
    this.oldStage = this.stage = stage;
    this.matchView.visible = false;
    this.draw();
    this.timer.once(START_MS, this, () => this.fight(opponent));
  }

  override onHide(): void {
    // The reply to a battle or a search may still come: no further battle may follow that nobody sees, but that costs.
    this.isOver = true;
    void GroupFightingModule.ins.askGloryRank();
  }

  /** The battle that has begun is still fought. */
  private stop(): void {
    this.isStopped = true;
    this.draw();
  }

  private fight(opponent: FightingOpponent): void {
    if (this.isStopped) {
      this.end();
      return;
    }
    this.watch();
    this.matchView.visible = true;
    this.matchView.search(opponent, () => {
      const { isOpen } = GroupFightingModule.ins;
      if (
        !isOpen ||
        !GroupFightingNetCmd.ins.quickAttack(
          (result) => this.onFought(result),
          () => this.end(),
        )
      )
        this.end();
    });
  }

  /** The battle counts, even if the series has ended meanwhile. */
  private onFought(result: FightingResult): void {
    const { reportVo, stage, battleReports } = result;
    if (reportVo) this.records = [...this.records, reportVo];
    this.stage = stage;
    if (this.isOver) this.draw();
    else this.matchView.duel(battleReports.battleResult === BattleResult.ATTACK.name, () => this.onBout());
  }

  private onBout(): void {
    this.timer.clearAll(this);
    this.matchView.visible = false;
    this.times--;
    if (this.times === 0 || this.isStopped) {
      this.end();
      return;
    }
    this.draw();
    this.timer.once(PAUSE_MS, this, this.goOn);
  }

  private goOn(): void {
    const { isOpen } = GroupFightingModule.ins;
    if (!isOpen) App.tips.toast('赛季已结束');
    if (this.isStopped || !isOpen || !GroupFightingModule.ins.checkAttempt()) {
      this.end();
      return;
    }
    this.watch();
    const isSent = GroupFightingNetCmd.ins.netRefresh(
      (opponent) => !this.isOver && this.fight(opponent),
      () => this.end(),
    );
    if (!isSent) this.end();
  }

  private watch(): void {
    this.timer.clearAll(this);
    this.timer.once(LONGEST_BOUT_MS, this, () => {
      App.tips.toast('快捷挑战被迫终止了');
      this.end();
    });
  }

  private end(): void {
    this.timer.clearAll(this);
    this.isOver = true;
    this.matchView.visible = false;
    this.draw();
  }

  private leave(): void {
    const { oldStage, stage } = this;
    const reportVo = this.summary();
    this.closeSelf();
    if (!reportVo || !isPromotion(oldStage, stage)) return;
    GroupFightingVictoryUpStageScene.openUI(new QuickFightingResultConfig({ reportVo, oldStage, stage }));
  }

  /** The last victory, with what the whole series has brought: a defeat may have followed. */
  private summary(): FightingRecord | undefined {
    const { records } = this;
    const victory = records.filter(({ attackWin }) => attackWin).at(-1);
    const scoreChange = records.reduce((sum, record) => sum + (record.scoreChange ?? 0), 0);
    // In the last stage the place counts, which not every battle changes.
    const moves = nextStage(stageOf(this.stage)) ? records.slice(-1) : records.filter(placeOf);
    return victory && { ...victory, scoreChange, changeRank: moves.at(-1)?.changeRank };
  }

  private draw(): void {
    const { row, name, hasStars } = shownStage(this.stage);
    const rows = this.records.map((record, index) => {
      const shown = recordRow(record, `第${index + 1}场`);
      return this.isOver ? shown : { ...shown, reports: [] };
    });
    const wins = this.records.filter((record) => recordRow(record).isOwnWin).length;
    this.stageItem.setData(row, hasStars);
    this.nameTF.text = name;
    this.summaryTF.text = `胜${wins}场　负${rows.length - wins}场`;
    this.sureBtn.text = this.isOver || this.isStopped ? '完成' : '中断';
    this.sureBtn.gray = this.isStopped && !this.isOver;
    this.list.array = rows;
    this.list.scrollTo(rows.length - 1);
  }
}
