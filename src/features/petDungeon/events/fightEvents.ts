import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { PetDungeonFindBoxWIn } from '../choice/PetDungeonFindBoxWIn';
import { PetDungeonSkillChooseWin } from '../choice/PetDungeonSkillChooseWin';
import { PetDungeonMapMovementManager } from '../map/PetDungeonMapMovementManager';
import { PetDungeonEventType as Type } from '../PetDungeonEventType';
import { PetDungeonNetCmd } from '../PetDungeonNetCmd';
import type { DungeonVerdict } from '../records';
import type { DungeonRun } from '../run/DungeonRun';
import { endLine, gotBuff, LOST, OPENED_BOX, valuesOf, WON, WON_BOX } from '../run/eventTexts';
import { RunFlow } from '../run/RunFlow';
import { RunEvent } from './RunEvent';

/** Somebody stands in the way. */
export class FightEvent extends RunEvent {
  readonly type: typeof Type.MONSTER | typeof Type.MONSTER_BUFF | typeof Type.BOSS = Type.MONSTER;
  private isDecided = false;

  get monsterId(): number {
    return this.run.info.monsterId;
  }

  challenge(): void {
    if (this.isDecided || !this.run.isAlive) return;
    void PetDungeonNetCmd.ins.challenge((battleInitInfo) => {
      BattleRoomMgr.ins.enter(battleInitInfo, (isWin, verdict) => {
        // After a reconnection the same event is another object.
        const event = this.run.currentEvent;
        if (event instanceof FightEvent && event.uiKey === this.uiKey) event.onFought(!!isWin, verdict);
        else RunFlow.ins.settle();
      });
    });
  }

  protected override onReached(): void {
    if (this.isDecided) return;
    this.tellOpening(this.text);
    this.askForTap();
  }

  protected askForTap(): void {
    this.isShowBtn = true;
    PetDungeonMapMovementManager.ins.updateEventBtnState();
  }

  /** Without a verdict the button waits for another try. */
  private onFought(isWin: boolean, verdict: DungeonVerdict | null | undefined): void {
    if (this.isDecided || !verdict) return;
    this.isDecided = true;
    this.isShowBtn = false;
    PetDungeonMapMovementManager.ins.updateEventBtnState();
    void this.conclude(isWin, verdict);
  }

  protected async conclude(isWin: boolean, verdict: DungeonVerdict): Promise<void> {
    const { run } = this;
    run.gain(verdict);
    run.setLife(verdict.curHp);
    run.addToPack(verdict.rewards);
    await PetDungeonMapMovementManager.ins.getCurrentEventVoUI()?.playHideMonster();
    if (this.isCurrent) await this.end(isWin, verdict);
  }

  protected async end(isWin: boolean, verdict: DungeonVerdict): Promise<void> {
    this.tellEnd(isWin ? WON : LOST, verdict);
    this.run.finishEvent();
    RunFlow.ins.goOnSoon();
  }

  protected tellEnd(content: string, { addExp = 0, rewards = [] }: DungeonVerdict): void {
    this.run.tell([endLine(content, this.outcome({ exp: addExp, rewards }))]);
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
export class GuardedBoxEvent extends FightEvent {
  override readonly type = Type.MONSTER_BUFF;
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
      this.tellOpening(this.text);
      this.tellEnd(WON_BOX, { addExp: this.row?.exp ?? 0, rewards: this.row?.rewards?.list ?? [] });
      this.wasWonBefore = false;
    }
    this.askForTap();
  }

  /** Who survives without winning gets no box. */
  protected override async end(isWin: boolean, verdict: DungeonVerdict): Promise<void> {
    if (!this.run.isAlive || this.offer.length === 0) return super.end(isWin, verdict);
    await PetDungeonMapMovementManager.ins.getCurrentEventVoUI()?.playBoxAni();
    if (!this.isCurrent) return;
    this.tellEnd(WON_BOX, verdict);
    this.setState(BoxState.WON);
  }

  /** By the button of a won box. */
  pickUp(): void {
    if (this.state !== BoxState.WON) return;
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
    this.run.tell([{ content: OPENED_BOX }, { content: gotBuff(buffId), valueList: valuesOf(this.outcome({ exp })) }]);
    this.run.finishEvent();
    RunFlow.ins.goOnSoon();
  }

  private setState(state: BoxState): void {
    this.state = state;
    this.askForTap();
  }
}

/** The end of the level, whoever wins. */
export class BossEvent extends FightEvent {
  override readonly type = Type.BOSS;

  constructor(run: DungeonRun) {
    super(run, Type.BOSS, -1);
  }

  protected override async conclude(_isWin: boolean, { curHp = 0 }: DungeonVerdict): Promise<void> {
    this.run.setLife(curHp);
    this.run.onBossFought();
    RunFlow.ins.openRewards();
  }
}
