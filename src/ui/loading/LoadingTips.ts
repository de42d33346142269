import type { Tips } from '#framework/Tips';
import { PopMsg } from '../toast/PopMsg';
import { ConfirmWin } from '../windows/ConfirmWin';
import { LoadingIndicator } from './LoadingIndicator';
import { MapCutAni } from './MapCutAni';
import { SceneCutAni } from './SceneCutAni';

/** `App.tips`: tells the player that the client is busy, or that something is wrong. */
export class LoadingTips implements Tips {
  static ins: LoadingTips;
  /** True while the line to the server is lost. Nothing else may hide the sign then. */
  private isLineGone = false;

  constructor() {
    LoadingTips.ins = this;
    void PopMsg.init();
    void LoadingIndicator.init();
  }

  toast(text: string): void {
    PopMsg.show(text);
  }

  alert(text: string, _title?: string, onConfirm?: () => void): () => void {
    return ConfirmWin.openTips1(text, onConfirm);
  }

  resOpen(): void {
    if (!this.isLineGone) LoadingIndicator.show('加载中...');
  }

  resClose(): void {
    if (!this.isLineGone) LoadingIndicator.hiden();
  }

  netOpen(): void {
    this.isLineGone = true;
    LoadingIndicator.show('网络通讯异常');
  }

  netClose(): void {
    this.isLineGone = false;
    LoadingIndicator.hiden();
  }

  mapOpen(): void {
    void MapCutAni.playAni();
  }

  mapClose(): void {
    MapCutAni.closeAni();
  }

  cut(): void {
    void SceneCutAni.playAni();
  }

  cutOver(): void {
    SceneCutAni.playOverLoading();
  }
}
