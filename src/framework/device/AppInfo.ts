import { Host } from '#engine/host/Host';
import { Director } from '#engine/scene/Director';
import { App } from '../App';
import { EventDispatcher } from '../core/EventDispatcher';
import { ChannelFlag } from './ChannelFlag';
import { findDeviceTier, type MemoryModel, type ModelLevel } from './deviceTier';

export type TextureFormat = 'astc6x6' | 'astc8x8' | 'astc10x10' | 'image';

const FORMATS: TextureFormat[] = ['astc6x6', 'astc8x8', 'astc10x10', 'image'];

/** What the device can handle, the frame rate, and events for when the app is shown, hidden or resized. */
export class AppInfo extends EventDispatcher {
  static readonly ONSCREENRESIZE = 'ONSCREENRESIZE';
  static readonly ONSHOW = 'ONSHOW';
  static readonly ONHIDE = 'ONHIDE';
  /** Event. If the host says so, it has two arguments: whether there is a connection, and of which kind. */
  static readonly OnNetworkStatusChange = 'OnNetworkStatusChange';
  /** Event with one argument: the new frame rate. */
  static readonly FRAME_RATE_CHANGE = 'FRAME_RATE_CHANGE';
  static ins: AppInfo;

  readonly MemorySize: number;
  readonly MemoryModel: MemoryModel;
  readonly ModelLevel: ModelLevel;
  readonly deviceInfo: unknown;
  readonly textureFormat: TextureFormat;

  constructor() {
    super();
    AppInfo.ins = this;
    const tier = findDeviceTier();
    this.MemorySize = tier.memorySize;
    this.MemoryModel = tier.memory;
    this.ModelLevel = tier.level;
    this.deviceInfo = tier.device;
    this.textureFormat = this.findTextureFormat();
  }

  checkLowPhone(): boolean {
    return this.MemoryModel === 'strict' || this.ModelLevel === 'low';
  }

  checkMidPhone(): boolean {
    return !this.checkLowPhone() && !this.checkHightPhone();
  }

  checkHightPhone(): boolean {
    return this.MemoryModel === 'relax' && this.ModelLevel === 'hight';
  }

  /** A number for the version label. */
  getTextureFormatIndex(): number {
    return FORMATS.indexOf(this.textureFormat);
  }

  get frameRate(): number {
    return Director.ins.frameRate;
  }

  setFrameRate(rate: number): void {
    if (rate !== 30 && rate !== 60) {
      App.log.warn('帧率仅支持：30/60帧');
      return;
    }
    Director.ins.frameRate = rate;
    this.event(AppInfo.FRAME_RATE_CHANGE, rate);
  }

  appOnShow(): void {
    this.event(AppInfo.ONSHOW);
  }

  appOnHide(): void {
    this.event(AppInfo.ONHIDE);
  }

  appOnScreenResize(): void {
    this.event(AppInfo.ONSCREENRESIZE);
  }

  appOnNetworkStatusChange(isConnected?: boolean, networkType?: string): void {
    this.event(AppInfo.OnNetworkStatusChange, isConnected, networkType);
  }

  /** Weak devices use textures with larger blocks, which need less memory. */
  private findTextureFormat(): TextureFormat {
    if (Host.onNative) return 'astc6x6';
    let wanted: TextureFormat[] = ['astc6x6', 'astc8x8'];
    if (this.checkLowPhone()) wanted = ['astc10x10', 'astc8x8'];
    else if (this.checkMidPhone()) wanted = ['astc8x8', 'astc6x6'];
    const chosen = wanted.find((format) => Host.textureFormats.has(format));
    if (!chosen) return 'image';
    return App.config?.checkFlag(ChannelFlag.TEXTURE_ON) ? chosen : 'astc6x6';
  }
}
