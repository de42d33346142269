import type { Node } from '#engine/scene/Node';
import type { LayerMgr } from '#ui/layers/LayerMgr';
import type { AudioMgr } from './audio/AudioMgr';
import { Pool } from './core/Pool';
import { STween } from './core/STween';
import { Timer } from './core/Timer';
import type { AppInfo } from './device/AppInfo';
import type { ConfigMgr } from './launch/ConfigMgr';
import type { GameLaunch } from './launch/GameLaunch';
import './core/setHelpers';
import type { StorageMgr } from './device/StorageMgr';
import { Logger } from './Logger';
import type { Loader } from './loader/Loader';
import type { NetSender } from './requests/NetSender';
import { logOnlyTips, type Tips } from './Tips';

/**
 * The shared services of the client. The launch fills the slots once, in a fixed order, and nothing
 * replaces one later. This file names the services by type only, so that everything may import it.
 */
export class App {
  static log: typeof Logger = Logger;
  static pool: typeof Pool = Pool;
  static timer: Timer = Timer.gSysTimer;
  static Tween: typeof STween = STween;
  static loader: Loader;
  static storage: StorageMgr;
  static config: ConfigMgr;
  static appInfo: AppInfo;
  /** The launch component of the first scene. */
  static root: GameLaunch;
  /** Survives every change of scene. */
  static persist: Node;
  static gui: LayerMgr;
  /** The node in whose space points without a reference are given. */
  static stage: { readonly node: Node };
  static audio: AudioMgr;
  static net: NetSender;
  static tips: Tips = logOnlyTips;
}
