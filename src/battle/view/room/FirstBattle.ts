import { JsonAsset } from '#engine/assets/JsonAsset';
import { App } from '#framework/App';
import { SplashView } from '#login/flow/view/SplashView';
import type { PackedReport } from './BattleReport';
import { BattleRoomMgr } from './BattleRoomMgr';
import { LoadEnterBattleResTask } from './LoadEnterBattleResTask';

const REPORT = 'EnterBattleReport';
const FRAME_RATE = 60;

/** The duel that a new player sees within the comic, before there is a role or a line to the server. */
export class FirstBattle {
  private report: PackedReport | undefined;

  async load(): Promise<void> {
    if (this.report) return;
    this.report = (await App.loader.loadOne(REPORT, JsonAsset))?.imlp().json as PackedReport | undefined;
    if (this.report?.battleInitInfo) await LoadEnterBattleResTask.preload(this.report.battleInitInfo);
  }

  /** False while it has not loaded. */
  play(onEnd: () => void): boolean {
    const { report } = this;
    if (!report) return false;
    this.report = undefined;
    SplashView.close();
    App.appInfo.setFrameRate(FRAME_RATE);
    return BattleRoomMgr.ins.enter(report, onEnd, undefined, true) !== null;
  }
}
