import { ContinueAttackResultConfig } from '#battle/view/results/ContinueAttackResultConfig';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { MainUIMgr } from '#framework/MainUIMgr';
import { dayStartOf } from '#framework/time/midnights';
import { UiId } from '#framework/UiId';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { closeGiveUpQuestion } from './battle/askToGiveUp';
import { Battle1vN1v1BattleScene } from './battle/Battle1vN1v1BattleScene';
import { DharmaModule } from './DharmaModule';
import { DharmaNetCmd } from './DharmaNetCmd';

/** Waves follow each other in the same room, while it is watched, too. One summary shows what the whole run has won. */
export class DharmaResultConfig extends ContinueAttackResultConfig {
  getTitleTF(): string {
    return `通关第${DharmaModule.ins.tempWave}波`;
  }

  gotoBtnTF(): string {
    return '铜人阵';
  }

  gotoBtnFunc(): void {
    MainUIMgr.ins.openFun(UiId.BODBIDHARMA_TRAIL);
  }

  override closeResult(isReset?: boolean): void {
    super.closeResult(isReset);
    DharmaModule.ins.resetTempWave();
  }

  protected override openResult(isWin: boolean): void {
    const room = this.findTrialRoom();
    this.gather(this.moduleObj?.rewardResult);
    room?.data.runModuleCallBack();
    if (isWin && room && !room.isSkipped) this.goOn();
    else this.openSummary();
  }

  protected override openSummary(): void {
    closeGiveUpQuestion();
    super.openSummary();
  }

  protected checkContinue(answer: (canGoOn: boolean) => void): void {
    answer(!!DharmaModule.ins.getNextWaveLo());
  }

  protected attackBoss(onRefused: () => void): void {
    const room = this.findTrialRoom();
    const day = dayStartOf();
    DharmaNetCmd.ins.challengeNext((info) => {
      // At midnight the room may have been cleared, and the waves begin anew.
      if (room !== this.findTrialRoom()) return;
      if (room && day === dayStartOf()) void room.next(info, DharmaModule.ins.beginWave());
      else onRefused();
    }, onRefused);
  }

  /** A run that is broken off has no summary. */
  protected override onDispose(): void {
    RewardModel.ins.writeIn(this.takeGathered(), RewardWriteMode.TIPS);
  }

  private findTrialRoom(): Battle1vN1v1BattleScene | undefined {
    const room = BattleRoomMgr.ins.getBattleRoom(this.battleType);
    return room instanceof Battle1vN1v1BattleScene ? room : undefined;
  }
}
