import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';

export const hints: Hints = {
  journeys: [
    journey('INSTALLATION', 'locateItem/localBox', 'InstallationUnlockWin/动工'),
    journey('INSTALLATION', 'taskView/taskNode'),
    journey('INSTALLATION', 'sign_9_1/marker'),
  ],
  windows: { InstallationUnlockWin: journey('INSTALLATION', 'locateItem/localBox') },
};
