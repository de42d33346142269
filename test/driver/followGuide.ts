import { GuideMgr } from '#main/guides/GuideMgr';
import { PlayedPlots } from '#main/guides/plot/PlayedPlots';
import { GuideSettingLO } from '#tables/guides/GuideSettingLO';
import { game } from './GameDriver';

/** Starts the first guide of that template without its story, waits for its hand to rest on each path, and taps it. */
export async function followGuide(template: string, ...paths: string[]): Promise<void> {
  const row = GuideSettingLO.getMultiOne(['template'], [template]);
  PlayedPlots.ins.ids.add(row?.plotId ?? 0);
  for (const path of paths) {
    const isHandOn = () => {
      // Any progress of a task brings the main line's own guide back.
      if (GuideMgr.ins.currGuide?.guide !== row) GuideMgr.ins.check(row);
      if (!game.sees('GuideHandItem') || !game.sees(path)) return false;
      const [hand, target] = [game.node('GuideHandItem'), game.node(path)];
      return Math.hypot(hand.worldX - target.worldX, hand.worldY - target.worldY) < 2;
    };
    await game.until(isHandOn, `the hand on ${path}`);
    game.tap(path);
  }
  await game.pass(500);
}
