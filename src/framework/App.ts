import type { AppInfo } from './AppInfo';
import type { ConfigMgr } from './ConfigMgr';
import { Pool } from './core/Pool';
import { STween } from './core/STween';
import { Timer } from './core/Timer';
import { Logger } from './Logger';
import type { Loader } from './loader/Loader';
import type { NetSender } from './NetSender';
import type { StorageMgr } from './StorageMgr';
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
  static net: NetSender;
  static tips: Tips = logOnlyTips;
}
