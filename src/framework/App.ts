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
 * The shared services of the client. The launch fills each slot once, in a fixed order, and nothing replaces one later.
 * This file imports the services only as types, so that every file may import it.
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
  /** A node that survives every change of scene. */
  static persist: Node;
  static gui: LayerMgr;
  /** Points that name no other node are in this node's space. */
  static stage: { readonly node: Node };
  static audio: AudioMgr;
  static net: NetSender;
  static tips: Tips = logOnlyTips;
}
