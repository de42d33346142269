import { AssetManager } from '#engine/assets/AssetManager';
import { CameraMgr } from '#engine/camera/CameraMgr';
import { GameScreen } from '#engine/camera/GameScreen';
import { Host } from '#engine/host/Host';
import { pageGlobals } from '#engine/host/HostPage';
import { HostStorage } from '#engine/host/HostStorage';
import { TouchInput } from '#engine/input/TouchInput';
import { Director } from '#engine/scene/Director';
import { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { Timer } from '#framework/core/Timer';
import { createCoreServices } from '#framework/coreServices';
import { GameLaunch } from '#framework/GameLaunch';
import { LaunchHooks } from '#framework/LaunchHooks';
import { LoaderConfig } from '#framework/LoaderConfig';
import { Logger } from '#framework/Logger';
import { LogTag } from '#framework/LogTag';
import { resetSingletons } from '#framework/singletons';
import { TimerMgr } from '#framework/TimerMgr';
import { logOnlyTips } from '#framework/Tips';
import { Transfer } from '#net/codec/Transfer';
import { GameSocket, openWebSocket } from '#net/GameSocket';
import { NetMgr } from '#net/NetMgr';
import { SocketConnection } from '#net/SocketConnection';
import { LOMgr } from '#tables/core/LOMgr';
import { UIHooks } from '#ui/UIHooks';

/** Everything global as it is when the client has just been loaded; class registries stay. */
export function resetGame(): void {
  Director.ins.reset();
  CameraMgr.reset();
  GameScreen.reset();
  TouchInput.ins.reset();
  Timer.gSysTimer.reset();
  AssetManager.reset();
  Host.reset();
  HostStorage.store = HostStorage.memoryStore();
  Logger.reset();
  // The launch has much to tell; no test wants to hear it.
  Logger.setTags(LogTag.Error | LogTag.Net);
  App.tips = logOnlyTips;
  LOMgr.reset();
  resetSingletons();
  TimerMgr.reset();
  Node.services.release = null;
  Node.services.acrossCameras = null;
  Node.services.stage = null;
  GameSocket.open = openWebSocket;
  SocketConnection.transfer = new Transfer();
  NetMgr.writeReply = NetMgr.writePush = NetMgr.onReconnected = null;
  GameLaunch.isLaunched = false;
  LaunchHooks.reset();
  UIHooks.reset();
  LoaderConfig.reset();
  pageGlobals.___cversion = {};
  createCoreServices();
}
