import type { Tips } from '#framework/Tips';
import { PopMsg } from '../toast/PopMsg';
import { ConfirmWin } from '../windows/ConfirmWin';
import { LoadingIndicator } from './LoadingIndicator';
import { MapCutAni } from './MapCutAni';
import { SceneCutAni } from './SceneCutAni';

/** `App.tips`: how any part of the client tells the player that it is busy, or that something is wrong. */
export class LoadingTips implements Tips {
  static ins: LoadingTips;

  constructor() {
    LoadingTips.ins = this;
    void PopMsg.init();
    void LoadingIndicator.init();
  }

  toast(text: string): void {
    PopMsg.show(text);
  }

  alert(text: string, _title?: string, onConfirm?: () => void): void {
    ConfirmWin.openTips1(text, onConfirm);
  }

  resOpen(): void {
    LoadingIndicator.show('加载中...');
  }

  resClose(): void {
    LoadingIndicator.hiden();
  }

  netOpen(): void {
    LoadingIndicator.show('网络通讯异常');
  }

  netClose(): void {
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
