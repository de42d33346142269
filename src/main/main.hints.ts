import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { FunctionOnMgr } from './unlock/FunctionOnMgr';
import { FunctionOnScene } from './unlock/FunctionOnScene';

function celebrate(): void {
  FunctionOnMgr.ins.functionId = 'PET';
  FunctionOnScene.openUI();
}

export const hints: Hints = {
  windows: {
    FunctionOnScene: journey('main', celebrate),
    MainStorageDrawerView: journey('main', 'TIMED_GIFT_BOX'),
  },
};
