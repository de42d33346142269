import { JsonAsset } from '#engine/assets/JsonAsset';
import { App } from '#framework/App';
import { SplashView } from '#login/flow/view/SplashView';
import type { PackedReport } from './BattleReport';
import { BattleRoomMgr } from './BattleRoomMgr';
import { LoadEnterBattleResTask } from './LoadEnterBattleResTask';

const REPORT = 'EnterBattleReport';
const FRAME_RATE = 60;

/** The duel that new players see in the comic, before they have a role or a connection to the server. */
export class FirstBattle {
  private report: PackedReport | undefined;

  async load(): Promise<void> {
    if (this.report) return;
    this.report = (await App.loader.loadOne(REPORT, JsonAsset))?.imlp().json as PackedReport | undefined;
    if (this.report?.battleInitInfo) await LoadEnterBattleResTask.preload(this.report.battleInitInfo);
  }

  /** False if the battle isn't loaded yet. */
  play(onEnd: () => void): boolean {
    const { report } = this;
    if (!report) return false;
    this.report = undefined;
    SplashView.close();
    App.appInfo.setFrameRate(FRAME_RATE);
    return BattleRoomMgr.ins.enter(report, onEnd, undefined, true) !== null;
  }
}
