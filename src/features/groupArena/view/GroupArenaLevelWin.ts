import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import type { TableRow } from '#tables/core/TableRow';
import { GroupArenaLevelConfigLO } from '#tables/groupArena/GroupArenaLevelConfigLO';
import { GroupArenaValueConfigLO as Value } from '#tables/groupArena/GroupArenaValueConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitView } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label, list, richText, row, title, view } from '#ui/layout/pieces';
import { GroupArenaModule } from '../GroupArenaModule';
import { GroupArenaTitleItem } from './GroupArenaTitleItem';

const GroupArenaLevelItemH = bind(
  CBaseView,
  {
    titleItem: view(() => GroupArenaTitleItem),
    promotedTF: label('', { w: 200, color: Look.jade }),
    demotedTF: label('', { w: 200, color: Look.cinnabar }),
  },
  { flow: 'row', frame: 'card', w: 560, h: 96 },
);

/** A level, and which shares of its groups leave it. */
@component('GroupArenaLevelItem')
class GroupArenaLevelItem extends GroupArenaLevelItemH {
  setData({ id, promotionRules = [] }: TableRow<typeof GroupArenaLevelConfigLO>): void {
    const [up = 0, down = 0] = promotionRules;
    this.titleItem.setLevel(id);
    this.promotedTF.text = up ? `前${StringUtil.num2Per2(up)}晋级` : '已是最高阶';
    this.demotedTF.text = down ? `后${StringUtil.num2Per2(down)}降级` : '不会降级';
  }
}

const GroupArenaLevelWinH = bind(CBaseWin, {
  titleTF: title('等阶'),
  ownBox: row({ gap: 16 }, { captionTF: label('我的等阶'), boundaryItem: view(() => GroupArenaTitleItem) }),
  levelList: list(() => GroupArenaLevelItem, { h: 512, gap: 8, grow: false }),
  descHtml: richText('', { w: 560 }),
});

/** The levels of the league, and its rules. */
@component('GroupArenaLevelWin')
export class GroupArenaLevelWin extends GroupArenaLevelWinH {
  override onShow(): void {
    this.boundaryItem.setLevel(GroupArenaModule.ins.level);
    this.levelList.array = GroupArenaLevelConfigLO.getAll();
    this.levelList.scrollToTop();
    this.descHtml.text = Value.GROUP_ARENA_DESC;
    fitView(this.node);
  }
}
