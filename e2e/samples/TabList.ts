import { component } from '#engine/scene/ClassRegistry';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { CBaseWin } from '#ui/base/CBaseWin';
import { CommonTabListScript } from '#ui/frames/CommonTabListScript';
import { bind } from '#ui/layout/bind';
import { title, view } from '#ui/layout/pieces';
import type { Sample } from '../Sample';
import { sampleTabs } from './TabWindow';

const TabListWinH = bind(CBaseWin, {
  titleTF: title('书信'),
  tabList: view(() => CommonTabListScript, { h: 720 }),
});

@component('SampleTabListWin')
class TabListWin extends TabListWinH {
  override onShow(): void {
    this.tabList.setData(sampleTabs());
  }
}

/** A window with tabs inside; two of them have something new. */
export const sample: Sample = async ({ login }) => {
  await login();
  for (const id of ['EMAIL', 'FRIEND']) RedPointMgr.ins.updateRedPoint(id, true);
  TabListWin.openUI();
};
