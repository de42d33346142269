import { App } from '#framework/App';
import { LayerType } from './LayerType';
import { layerOf } from './layerAbove';

/** Closes every window on the scenes' own layer, also those with `ignoreClose`: a scene that is seen through covers none. */
export function closeWindows(): void {
  for (const { cPanel: panel } of [...App.gui.layerImlp.ui_nodes.values()])
    if (panel?.NX_FLAG === 'CBaseWin' && layerOf(panel) === LayerType.UI) panel.closeSelf();
}
