import { Host } from '#engine/host/Host';
import { pageGlobals } from '#engine/host/HostPage';
import { App } from '../App';
import { ChannelFlag } from './ChannelFlag';

/** The host on which the client runs, and what its graphics can draw. */
export class PlatformInfo {
  static get isDebug(): boolean {
    return App.config?.isDebug ?? false;
  }

  static get PREVIEW(): boolean {
    return Host.PREVIEW;
  }

  static get onNative(): boolean {
    return Host.onNative;
  }

  static get onAndroid(): boolean {
    return Host.onAndroid;
  }

  static get onMiniGame(): boolean {
    return Host.onMiniGame;
  }

  static get HTML5(): boolean {
    return Host.HTML5;
  }

  static get isIOSByteDanceReplace(): boolean {
    return Host.isIOSByteDanceReplace;
  }

  /** Whether players can buy anything on this channel. */
  static get OpenCharge(): boolean {
    return !App.config?.checkFlag(ChannelFlag.SH_ON) || (Host.onNative && !Host.onMiniGame);
  }

  static get onWindows(): boolean {
    return Host.HTML5 && /windows|win64/i.test(Host.userAgent);
  }

  static get onPC(): boolean {
    return Host.userAgent !== '' && !Host.userAgent.includes('Mobile');
  }

  static get IOS(): boolean {
    return /iphone|mac os/i.test(Host.userAgent);
  }

  static get isIOSHighPerformanceMode(): boolean {
    const host = pageGlobals.GameGlobal as { isIOSHighPerformanceMode?: boolean } | undefined;
    return host?.isIOSHighPerformanceMode === true;
  }

  static get isSupportAstc6x6(): boolean {
    return Host.textureFormats.has('astc6x6');
  }

  static get isSupportAstc8x8(): boolean {
    return Host.textureFormats.has('astc8x8');
  }

  static get isSupportAstc10x10(): boolean {
    return Host.textureFormats.has('astc10x10');
  }

  static get isSupportAstc(): boolean {
    return PlatformInfo.isSupportAstc6x6 || PlatformInfo.isSupportAstc8x8 || PlatformInfo.isSupportAstc10x10;
  }

  /** True for a debug build with a content server in the local network, although the name says the opposite. */
  static get isInternet(): boolean {
    const cdn = App.config?.cdn ?? '';
    return PlatformInfo.isDebug && (!cdn || cdn.includes('192.168') || cdn.includes('localhost/'));
  }
}
