import { component } from '#engine/scene/ClassRegistry';
import { TabbedScene } from '#ui/frames/TabbedScene';
import type { Sample } from '../Sample';
import { sampleTabs } from './TabWindow';

@component('SampleTabScene')
class TabScene extends TabbedScene {
  override onShow(): void {
    this.comView.setData(sampleTabs(), 1);
  }
}

/** A scene with tabs. */
export const sample: Sample = async ({ login }) => {
  await login();
  TabScene.openUI();
};
