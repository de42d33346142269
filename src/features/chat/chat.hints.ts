import { App } from '#framework/App';
import { CAST } from '#sandbox/cast/cast';
import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { BarrageTips } from './barrage/BarrageTips';

export const hints: Hints = {
  windows: {
    BarrageSettingTips: journey('ROLE_INFO', 'BarrageSettingBtn'),
    BarrageTips: journey('main', () => TipsMgr.show(App.gui.uiRoot, BarrageTips, CAST[0]?.id ?? '', () => {})),
  },
};
