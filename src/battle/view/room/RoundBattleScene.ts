import { App } from '#framework/App';
import { Sounds } from '#framework/audio/Sounds';
import { TimeWaitFor } from '#framework/core/TimeWaitFor';
import { fightersOf } from '../../sim/rooms/SHNvNBattleScene';
import { BattleEvent } from '../base/BattleEvent';
import { BattleSceneKind } from '../base/BattleSceneKind';
import type { BattleCameraController } from '../camera/BattleCameraController';
import { RoundBattleUIRoom } from '../hud/RoundBattleUIRoom';
import { BaseBattleScene } from './BaseBattleScene';
import { InitBattleLayerTask } from './InitBattleLayerTask';
import { refreshGuide } from './neighbours';
import { QingGongEnterAnimTask } from './QingGongEnterAnimTask';
import type { RoomHud } from './RoomHud';

/** The clouds take twice as long to disappear, but nothing is visible through them for this time. */
const CLOUDED_MS = 400;

/** The room for duels and for all kinds of battles without their own. */
export class RoundBattleScene extends BaseBattleScene {
  readonly type: BattleSceneKind = BattleSceneKind.ROUND;
  protected readonly hudClass: new () => RoomHud = RoundBattleUIRoom;
  protected readonly cameraClass: (new () => BattleCameraController) | undefined;

  async start(): Promise<void> {
    const { data } = this;
    const goesOn = this.begin();
    this.setCovered(!this.isBackOut);
    await InitBattleLayerTask.run(this, this.hudClass, this.cameraClass);
    if (!goesOn()) return;
    this.createActors();
    this.uiLayer?.updateRoom(this);
    if (data.isQuickBattle) data.start();
    this.setSpeed(1, false, false);
    this.setActive(!this.isBackOut);
    refreshGuide();
    if (!this.isBackOut) await this.waitForPictures();
    if (!goesOn()) return;
    this.setCovered(false);
    if (this.isBackOut) QingGongEnterAnimTask.place(this);
    else await this.playEntrance(goesOn);
    if (!goesOn()) return;
    this.uiLayer?.upShowBtn();
    if (data.isQuickBattle) {
      data.getEnd();
      this.actionMgr.start(data.getReports());
    } else data.start((record) => this.addReport(record));
    this.setSpeed();
    refreshGuide();
    this.event(BattleEvent.Battle_Begin, this);
  }

  protected createActors(): void {
    const info = this.data.resultCfg?.reprot?.battleInitInfo;
    this.unitMgr.createPlayer(
      fightersOf(info?.attackerList, info?.attackerVo),
      fightersOf(info?.defenderList, info?.defendVo),
    );
    this.sortChildsByY();
  }

  protected async playEntrance(goesOn: () => boolean): Promise<void> {
    QingGongEnterAnimTask.prepare(this);
    await TimeWaitFor.WaitForMS(CLOUDED_MS);
    if (!goesOn()) return;
    await Promise.all([QingGongEnterAnimTask.run(this), TimeWaitFor.WaitForMS(CLOUDED_MS)]);
    if (!goesOn()) return;
    if (this.active) App.audio.playEffect(Sounds.battle_gs);
    await this.uiLayer?.showAnim();
    this.sortChildsByY();
  }
}
