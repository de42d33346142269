import { Host } from '#engine/host/Host';
import { pageGlobals } from '#engine/host/HostPage';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { LayerType } from '../layers/LayerType';
import { UIUtil } from '../UIUtil';
import { LoadingIndicatorH } from './LoadingIndicator.h';

interface MiniGameHost {
  showToast(options: { title: string; icon: string; duration: number; mask: boolean }): void;
  hideToast(): void;
}

const TOAST_MS = 4500;
const miniGame = () => (Host.onMiniGame ? (pageGlobals.wx as MiniGameHost | undefined) : undefined);

/** The sign that something is loading. There is only one for all callers, and the first who has finished hides it. */
@component('LoadingIndicator')
export class LoadingIndicator extends LoadingIndicatorH {
  static UILoader: LoadingIndicator | null = null;
  override autodestroy = false;

  static async init(): Promise<void> {
    if (miniGame()) return;
    const layer = App.gui.getLayerByName(LayerType.LOADER);
    const view = layer && (await UIUtil.imlpComponent(true, layer, LoadingIndicator));
    if (!view) return;
    view.visible = false;
    LoadingIndicator.UILoader = view;
  }

  static show(text: string): void {
    const host = miniGame();
    if (host) {
      host.showToast({ title: text, icon: 'loading', duration: TOAST_MS, mask: false });
      return;
    }
    const view = LoadingIndicator.UILoader;
    if (!view) return;
    App.gui.getLayerByName(LayerType.LOADER)?.addChildLast(view);
    view.visible = true;
    view.setDesc(text);
  }

  static hiden(): void {
    miniGame()?.hideToast();
    const view = LoadingIndicator.UILoader;
    if (!view) return;
    view.visible = false;
    view.removeSelf();
  }

  setDesc(text: string): void {
    this.descTF.text = text;
  }
}
