import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { RichText } from '#engine/text/RichText';
import { App } from '#framework/App';
import { LaunchHooks } from '#framework/launch/LaunchHooks';
import { LayerMgr } from './layers/LayerMgr';
import { keepLookPictures } from './layout/keepLookPictures';
import { LoadingTips } from './loading/LoadingTips';

export function register(): void {
  LaunchHooks.createGui = (guiRoot) => new LayerMgr(guiRoot);
  LaunchHooks.createTips = () => {
    void keepLookPictures();
    return new LoadingTips();
  };
  RichText.loadImage = async (name, isWanted) =>
    (await App.loader.loadPatiently(name, SpriteFrame, isWanted))?.imlp() ?? null;
}
