import type { GuideRow } from '#main/guides/BaseGuide';
import { GuideMgr } from '#main/guides/GuideMgr';
import { PlayedPlots } from '#main/guides/plot/PlayedPlots';
import { GuideSettingLO } from '#tables/guides/GuideSettingLO';
import { game } from './GameDriver';
import { isHandOn } from './isHandOn';

/**
 * Starts a guide without its story, waits for its hand to rest on each path, and taps it. The guide is a row, or the
 * first one of a template.
 */
export async function followGuide(guide: string | GuideRow | undefined, ...paths: string[]): Promise<void> {
  const row = typeof guide === 'string' ? GuideSettingLO.getMultiOne(['template'], [guide]) : guide;
  PlayedPlots.ins.ids.add(row?.plotId ?? 0);
  for (const path of paths) {
    const isLedTo = () => {
      // Any progress of a task brings the main line's own guide back.
      if (GuideMgr.ins.currGuide?.guide !== row) GuideMgr.ins.check(row);
      return isHandOn(path);
    };
    await game.until(isLedTo, `the hand on ${path}`);
    game.tap(path);
  }
  await game.pass(500);
}
