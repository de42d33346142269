import type { UpdateEvent } from '#engine/host/AppUpdater';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { reloadGame } from '#framework/device/reloadGame';
import type { HotUpdateMgr } from '#framework/launch/HotUpdateMgr';
import { LayerType } from '#ui/layers/LayerType';
import { showLoginBackground } from '../../view/loginBackground';
import { HotUpdateSceneH } from './HotUpdateScene.h';

/** Updates the native app's scripts and pictures. */
type HotUpdater = Pick<HotUpdateMgr, 'init' | 'hotUpdate' | 'retryHotUpdate'>;

const RESTART_MS = 1000;
const MEGABYTE = 1024 * 1024;

/** Shows how the native app updates itself, and starts it afresh when that is done. */
@component('HotUpdateScene')
export class HotUpdateScene extends HotUpdateSceneH {
  override useSceneStack = false;
  override ignoreClose = true;
  private static ended: (() => void) | null = null;
  private _hot: HotUpdater | null = null;

  static override openUI(updater: HotUpdater, manifestAddress = ''): void {
    HotUpdateScene.openOn(LayerType.MSG, updater, manifestAddress);
  }

  /** Settles when there is nothing to update. After an update the game restarts instead. */
  static run(updater: HotUpdater, manifestAddress: string): Promise<void> {
    return new Promise((resolve) => {
      HotUpdateScene.ended = resolve;
      HotUpdateScene.openUI(updater, manifestAddress);
    });
  }

  override onHide(): void {
    HotUpdateScene.ended?.();
    HotUpdateScene.ended = null;
  }

  override onShow(updater: HotUpdater, manifestAddress: string): void {
    void showLoginBackground(this.bgImg);
    this._hot = updater;
    this.onCheck(true);
    updater.init(manifestAddress);
    this.timer.once(1, this, this.begin);
  }

  private begin(): void {
    this._hot?.hotUpdate({
      onCheckToUpdate: (hasUpdate) => this.onCheck(hasUpdate),
      onUpdateProgress: (event) => this.show(event, percentText(event.getPercent()), '更新中...'),
      onUpdateFailed: () => this.onFailed(),
      onUpdateSucceed: (event) => this.onSucceed(event),
    });
  }

  private onCheck(hasUpdate: boolean): void {
    this.rateBar.progress = 0;
    this.rateTF.text = '0%';
    this.totalTF.text = '';
    this.infoTF.text = '发现新版本，开始更新...';
    if (!hasUpdate) this.closeSelf();
  }

  private show(event: UpdateEvent, rate: string, info: string): void {
    this.rateBar.progress = event.getPercent();
    this.rateTF.text = rate;
    this.totalTF.text = `${sizeText(event.getDownloadedBytes())} / ${sizeText(event.getTotalBytes())}`;
    this.infoTF.text = info;
  }

  private onFailed(): void {
    this.infoTF.text = '更新失败，重试中...';
    this._hot?.retryHotUpdate();
    App.tips.alert('更新失败，请检查网络后重新进入游戏', '', reloadGame);
  }

  private onSucceed(event: UpdateEvent): void {
    this.show(event, '100%', '更新完成，重新启动游戏中...');
    this.rateBar.progress = 1;
    this.timer.once(RESTART_MS, this, reloadGame);
  }
}

/** Rounds up to a whole percent, written as "42.00%". */
function percentText(share: number): string {
  return `${Math.ceil(share * 100).toFixed(2)}%`;
}

function sizeText(bytes: number): string {
  return bytes < MEGABYTE ? `${Math.ceil(bytes / 1024)}KB` : `${(bytes / MEGABYTE).toFixed(1)}MB`;
}
