import { App } from '#framework/App';
import { BattleNetCmd } from '../../net/BattleNetCmd';
import type { BattleUploadVo } from '../../sim/data/BattleRecords';
import type { BattleEndVo } from './BattleReport';

/** The upload of one result. It ends once, with the server's result or with the client's own. */
export class ResultUpload {
  /** True while the server's answer is still needed. */
  isOpen = true;
  private onDone: (() => void) | null = null;

  constructor(
    private readonly own: BattleUploadVo,
    /** `isJudged` is false after a refusal, and undefined if there was no answer. */
    private readonly onVerdict: (verdict: BattleEndVo, isJudged: boolean | undefined) => void,
  ) {}

  send(): void {
    BattleNetCmd.ins.uploadBattleResult(this.own, (verdict) => this.onReply(verdict));
  }

  /** Calls back when the server has answered, or after the limit, as requests without a connection have no answer. */
  whenDone(limitMs: number, onDone: () => void): void {
    if (!this.isOpen) {
      onDone();
      return;
    }
    this.onDone = onDone;
    App.timer.once(limitMs, this, this.giveUp);
  }

  /** Ignores any later answer. */
  cancel(): void {
    this.isOpen = false;
    this.onDone = null;
    App.timer.clearAll(this);
  }

  private onReply(verdict: BattleEndVo | null | undefined): void {
    if (!this.isOpen) return;
    if (!verdict) App.log.error('上传结束战斗失败，vo为空');
    else if (verdict.battleType !== this.own.type) App.log.error('【战斗】战斗返回类型不一致');
    if (verdict && verdict.result !== this.own.battleResult) App.log.error('【战斗】战斗输赢返回结果不一致');
    this.close(verdict, !!verdict);
  }

  private giveUp(): void {
    App.log.error('【战斗】请求上传战斗结果失败，请求超时');
    App.tips.toast('战斗结果未能确认，请检查网络');
    this.close(null);
  }

  private close(verdict: BattleEndVo | null | undefined, isJudged?: boolean): void {
    const { onDone, own } = this;
    this.cancel();
    this.onVerdict(verdict ?? { result: own.battleResult, battleType: own.type, moduleObj: {} }, isJudged);
    onDone?.();
  }
}
