import { App } from '../App';
import { StorageMgr } from '../device/StorageMgr';
import { Loader } from '../loader/Loader';
import { ConfigMgr } from './ConfigMgr';

/** Creates the services that need only the page. All others need the configuration. */
export function createCoreServices(): void {
  App.loader = new Loader();
  App.storage = new StorageMgr();
  App.config = new ConfigMgr();
}
