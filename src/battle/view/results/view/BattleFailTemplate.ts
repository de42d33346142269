import { component } from '#engine/scene/ClassRegistry';
import { isFunctionOpen } from '#model/isFunctionOpen';
import { BattleJumpConfigLO } from '#tables/battle/BattleJumpConfigLO';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { column, label, template } from '#ui/layout/pieces';
import { UIUtil } from '#ui/UIUtil';
import type { BaseBattleResultConfig } from '../BaseBattleResultConfig';
import { BattleFailItem, type WayToGrow } from './BattleFailItem';
import { ResultScene } from './ResultScene';
import { BAND_TOP, ResultTemplate } from './ResultTemplate';

const HEAD_ROOM = 144;
const ITEM_STEP = 120;

const BattleFailTemplateH = bind(ResultTemplate, {
  comfortTF: label('胜败乃兵家常事，少侠不妨再行修炼', { x: 0, y: BAND_TOP - 108, color: Look.deepPaper }),
  contentBox: column({ x: 0, y: BAND_TOP - HEAD_ROOM, anchorY: 1, w: 560, gap: 8 }),
  failItem: template(() => BattleFailItem),
});

/** The body of a defeat: what the player can do about it. */
@component('BattleFailTemplate')
export class BattleFailTemplate extends BattleFailTemplateH {
  private readonly items: BattleFailItem[] = [];

  setData(config: BaseBattleResultConfig): void {
    const { jumpIds, jumpNum } = config.battleSettingLO ?? {};
    const ways = (jumpIds ?? [])
      .flatMap((id) => BattleJumpConfigLO.get(id) ?? [])
      .filter(({ openFun }) => openFun && isFunctionOpen(openFun.data))
      .slice(0, jumpNum);
    this.showResult(config, false);
    UIUtil.simpleReuse(this.contentBox, this.items, this.failItem, ways);
    for (const [index, way] of ways.entries()) this.items[index]?.setData(way, () => this.go(way));
    this.setBandHeight(HEAD_ROOM + ways.length * ITEM_STEP + 24);
  }

  private go(way: WayToGrow): void {
    const scene = UIUtil.findUIInScene(this.node);
    if (scene instanceof ResultScene) scene.closeSelf();
    way.openFun?.exe();
  }
}
