import { BattleMsg } from '#battle/net/BattleMsg';
import { SHBattleMoleType } from '#battle/sim/data/SHBattleMode';
import { RoundBattleUIRoom } from '#battle/view/hud/RoundBattleUIRoom';
import type { BaseBattleScene } from '#battle/view/room/BaseBattleScene';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { component } from '#engine/scene/ClassRegistry';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { label, title } from '#ui/layout/pieces';
import { DharmaModule } from '../DharmaModule';
import { askToGiveUp, closeGiveUpQuestion } from './askToGiveUp';
import { Battle1vN1v1BattleScene } from './Battle1vN1v1BattleScene';

const Battle1vN1v1UIRoomH = bind(RoundBattleUIRoom, {
  titleTF: title('', { x: 200, wtop: 40, size: TypeSize.title, ...ON_PICTURE }),
  waveTF: label('', { x: 200, wtop: 88, ...ON_PICTURE }),
});

/** The HUD of a duel, whose right side stays free for as long as the monsters come. */
@component('Battle1vN1v1UIRoom')
export class Battle1vN1v1UIRoom extends Battle1vN1v1UIRoomH {
  override regView(): void {
    this.regViewFun(BattleRoomMgr.ins, BattleMsg.NEXT_1v1_1vN, this.updateTitle);
  }

  override updateRoom(room: BaseBattleScene): void {
    super.updateRoom(room);
    this.enemyInfoView.visible = false;
    this.bottomBtnBox.setGivesUp(askToGiveUp);
    this.updateTitle();
  }

  /** Only the duel shows a time limit. The button to skip goes by the time of the whole run. */
  override updateCDTime(elapsedMs: number): void {
    super.updateCDTime(elapsedMs);
    const { room } = this;
    if (!(room instanceof Battle1vN1v1BattleScene)) return;
    this.bottomBtnBox.updateCDTime(room.elapsedMs);
    if (room.data.model !== SHBattleMoleType._1V1) this.timeBox.visible = false;
  }

  override upShowBtn(): void {
    super.upShowBtn();
    this.bottomBtnBox.addSpeedBtn.visible = false;
  }

  upShowBoss(): void {
    this.changePlayerInfo();
    this.enemyInfoView.visible = true;
    this.bottomBtnBox.setGivesUp(null);
    closeGiveUpQuestion();
    this.titleTF.text = this.waveTF.text = '';
  }

  /** How far the run has come, and which wave is fought. */
  private updateTitle(): void {
    const { tempWave } = DharmaModule.ins;
    const nextWave = DharmaModule.ins.getNextWaveLo();
    this.titleTF.text = `通关第${tempWave}波`;
    this.waveTF.text = nextWave ? `正在挑战第${nextWave.id}波` : '';
  }
}
