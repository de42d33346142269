import { App } from '../App';
import type { Loader } from './Loader';

type Operation = Exclude<keyof Loader, 'constructor'>;

const forward = <K extends Operation>(name: K): Loader[K] =>
  ((...args: unknown[]) => (App.loader[name] as (...args: unknown[]) => unknown).apply(App.loader, args)) as Loader[K];

/** Static versions of the loader's methods. */
export class LoaderMgr {
  static hasLoad = forward('hasLoad');
  static get = forward('get');
  static getRes = forward('getRes');
  static getResPrefab = forward('getResPrefab');
  static getUIComp = forward('getUIComp');
  static loadRemote = forward('loadRemote');
  static loadUIComp = forward('loadUIComp');
  static loadResPrefab = forward('loadResPrefab');
  static loadOne = forward('loadOne');
  static loadAsset = forward('loadAsset');
  static preload = forward('preload');
  static preloadUI = forward('preloadUI');
  static loadBundle = forward('loadBundle');
  static load = forward('load');
  static dump = forward('dump');
  static releaseAsset = forward('releaseAsset');
  static destroyUnusedResources = forward('destroyUnusedResources');
}
