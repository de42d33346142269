import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { PetDungeonFindBoxWIn } from '../choice/PetDungeonFindBoxWIn';
import { PetDungeonSkillChooseWin } from '../choice/PetDungeonSkillChooseWin';
import { PetDungeonMapMovementManager } from '../map/PetDungeonMapMovementManager';
import { PetDungeonEventType as Type } from '../PetDungeonEventType';
import { PetDungeonNetCmd } from '../PetDungeonNetCmd';
import type { DungeonVerdict } from '../records';
import { endLine, gotBuff, LOST, OPENED_BOX, valuesOf, WON, WON_BOX } from '../run/eventTexts';
import { PetDungeonEventUIManager } from '../run/PetDungeonEventUIManager';
import type { PetDungeonEventUpDataMgr } from '../run/PetDungeonEventUpDataMgr';
import { PetDungeonAbstract } from './PetDungeonAbstract';

/** A monster stands in the way. */
export class PetDungeonMonsterManager extends PetDungeonAbstract {
  readonly eventType: typeof Type.MONSTER | typeof Type.MONSTER_BUFF | typeof Type.BOSS = Type.MONSTER;
  private isDecided = false;

  get monsterId(): number {
    return this.run.info.monsterId;
  }

  challengeBoss(): void {
    if (this.isDecided || !this.run.isAlive) return;
    void PetDungeonNetCmd.ins.challenge((battleInitInfo) => {
      BattleRoomMgr.ins.enter(battleInitInfo, (isWin, verdict: DungeonVerdict | null, isUnjudged) => {
        // A pet that wins is alive. Without its life the verdict came too late, and the server is asked what was won.
        if (!isUnjudged && isWin && !verdict?.curHp) {
          PetDungeonNetCmd.ins.resumeRun();
          return;
        }
        // After a reconnection the same event is another object.
        const event = this.run.currentEvent;
        if (event instanceof PetDungeonMonsterManager && event.eventUiIndex() === this.eventUiIndex())
          event.onFought(!!isWin, isUnjudged ? null : (verdict ?? {}));
        else PetDungeonEventUIManager.ins.settle();
      });
    });
  }

  protected override onReached(): void {
    if (this.isDecided) return;
    this.createCommonTextRecord(this.text);
    this.askForTap();
  }

  protected askForTap(): void {
    this.isShowBtn = true;
    PetDungeonMapMovementManager.ins.updateEventBtnState();
  }

  /** Without a verdict the button waits for another try. */
  private onFought(isWin: boolean, verdict: DungeonVerdict | null): void {
    if (this.isDecided || !verdict) return;
    this.isDecided = true;
    this.isShowBtn = false;
    PetDungeonMapMovementManager.ins.updateEventBtnState();
    void this.conclude(isWin, verdict);
  }

  protected async conclude(isWin: boolean, verdict: DungeonVerdict): Promise<void> {
    const { run } = this;
    run.gain(verdict);
    run.updateCurHp(verdict.curHp ?? 0);
    run.updatePackReards(verdict.rewards);
    await PetDungeonMapMovementManager.ins.getCurrentEventVoUI()?.playHideMonster();
    if (this.isCurrent) await this.end(isWin, verdict);
  }

  protected async end(isWin: boolean, verdict: DungeonVerdict): Promise<void> {
    this.tellEnd(isWin ? WON : LOST, verdict);
    this.run.updateEventStatus();
    PetDungeonEventUIManager.ins.checkEventFinish();
  }

  protected tellEnd(content: string, { addExp = 0, rewards = [] }: DungeonVerdict): void {
    this.run.updateEventRecord([endLine(content, this.outcome({ exp: addExp, rewards }))]);
  }
}

export enum BoxState {
  GUARDED,
  WON,
  /** The player looks at it. */
  FOUND,
  OPEN,
}

/** A monster guards a box, in which one of several buffs can be chosen. */
export class PetDungeonMonsterBuffManager extends PetDungeonMonsterManager {
  override readonly eventType = Type.MONSTER_BUFF;
  override readonly offersBuffs = true;
  /** Buffs on offer mean that the monster was beaten before the login. */
  state = this.offer.length > 0 ? BoxState.WON : BoxState.GUARDED;
  private wasWonBefore = this.state === BoxState.WON;

  private get offer(): number[] {
    return this.run.info.waitSelectBuffIds;
  }

  protected override onReached(): void {
    if (this.state === BoxState.GUARDED) {
      super.onReached();
      return;
    }
    if (this.wasWonBefore) {
      this.createCommonTextRecord(this.text);
      this.tellEnd(WON_BOX, { addExp: this.eventLo?.exp ?? 0, rewards: this.eventLo?.rewards?.list ?? [] });
      this.wasWonBefore = false;
    }
    this.askForTap();
  }

  /** A pet that survives without winning gets no box. */
  protected override async end(isWin: boolean, verdict: DungeonVerdict): Promise<void> {
    if (!this.run.isAlive || this.offer.length === 0) return super.end(isWin, verdict);
    await PetDungeonMapMovementManager.ins.getCurrentEventVoUI()?.playBoxAni();
    if (!this.isCurrent) return;
    this.tellEnd(WON_BOX, verdict);
    this.setState(BoxState.WON);
  }

  /** Called by the button of a won box, and again when the box was left without a choice. */
  openFindBoxBtn(): void {
    if (!this.isCurrent || this.state === BoxState.GUARDED || PetDungeonNetCmd.ins.isStepping) return;
    this.setState(BoxState.FOUND);
    PetDungeonFindBoxWIn.openUI(() => {
      if (!this.isCurrent) return;
      this.setState(BoxState.OPEN);
      void PetDungeonMapMovementManager.ins.getCurrentEventVoUI()?.playBoxOpenState();
      PetDungeonSkillChooseWin.openUI(this.offer, false, (index, buffId) => void this.choose(index, buffId), true);
    });
  }

  private async choose(index: number, buffId: number): Promise<void> {
    const gains = await PetDungeonNetCmd.ins.selectBuff(index, buffId);
    if (!this.isCurrent) return;
    if (!gains) {
      this.setState(BoxState.WON);
      return;
    }
    const exp = gains.addExp ?? 0;
    // What the event was worth stands beside the victory.
    this.run.updateEventRecord([
      { content: OPENED_BOX },
      { content: gotBuff(buffId), valueList: valuesOf(this.outcome({ exp })) },
    ]);
    this.run.updateEventStatus();
    PetDungeonEventUIManager.ins.checkEventFinish();
  }

  private setState(state: BoxState): void {
    this.state = state;
    this.askForTap();
  }
}

/** The end of the level, whoever wins. */
export class PetDungeonBossManager extends PetDungeonMonsterManager {
  override readonly eventType = Type.BOSS;

  constructor(run: PetDungeonEventUpDataMgr) {
    super(run, Type.BOSS, -1);
  }

  protected override async conclude(isWin: boolean, { curHp }: DungeonVerdict): Promise<void> {
    this.run.updateCurHp(curHp ?? 0);
    this.run.onBossFought();
    PetDungeonEventUIManager.ins.selectReward(isWin);
  }
}
