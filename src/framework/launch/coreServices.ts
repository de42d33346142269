import { App } from '../App';
import { StorageMgr } from '../device/StorageMgr';
import { Loader } from '../loader/Loader';
import { ConfigMgr } from './ConfigMgr';

/** The services that need nothing but the page; everything else waits for the configuration. */
export function createCoreServices(): void {
  App.loader = new Loader();
  App.storage = new StorageMgr();
  App.config = new ConfigMgr();
}
