import { component } from '#engine/scene/ClassRegistry';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullView } from '#ui/frames/CommonFullView';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import type { Sample } from '../Sample';
import { sampleTabs } from './TabWindow';

const TabSceneH = bind(CBaseScene, { comView: view(() => CommonFullView, { grow: true, fill: true }) });

@component('SampleTabScene')
class TabScene extends TabSceneH {
  override onShow(): void {
    this.comView.setData(sampleTabs(), 1);
  }
}

/** A scene with tabs. */
export const sample: Sample = async ({ login }) => {
  await login();
  TabScene.openUI();
};
