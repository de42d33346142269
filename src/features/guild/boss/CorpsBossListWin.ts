import { component } from '#engine/scene/ClassRegistry';
import { RewardStrip } from '#model/cell/RewardStrip';
import type { TableRow } from '#tables/core/TableRow';
import { CorpsBossConfigLO } from '#tables/guildBoss/CorpsBossConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { column, image, label, list, title, view } from '#ui/layout/pieces';
import { closeWithGuild } from '../closeWithGuild';
import { CorpsBossModule } from './CorpsBossModule';
import { CorpsBossMsg } from './CorpsBossMsg';

const CorpsBossBoxItemH = bind(
  CBaseView,
  {
    nameBox: column(
      { w: 152, gap: 4 },
      {
        titleTF: title('', { w: 152, size: TypeSize.large, color: Look.ink }),
        stateTF: label('', { w: 152, size: TypeSize.small }),
      },
    ),
    list: view(() => RewardStrip, { w: 368 }),
    drawImg: image('seal_已领', { x: 216, y: 0, w: 88, h: 88 }),
  },
  { flow: 'row', frame: 'card', w: 560, h: 136 },
);

/** One of the bosses, and what it leaves to each member. */
@component('CorpsBossBoxItem')
export class CorpsBossBoxItem extends CorpsBossBoxItemH {
  setData({ id, title: name, bossRewards }: TableRow<typeof CorpsBossConfigLO>): void {
    const { info } = CorpsBossModule.ins;
    const current = info?.bossId ?? 0;
    this.titleTF.text = name;
    this.stateTF.text = id < current ? '已击败' : id === current ? '讨伐中' : '未现身';
    this.stateTF.color = id === current ? Look.cinnabar : Look.fadedInk;
    this.list.array = bossRewards?.list;
    this.drawImg.visible = CorpsBossModule.ins.checkBoxRewIsDraw(id);
  }
}

const CorpsBossListWinH = bind(
  CBaseWin,
  { titleTF: title('首领宝箱'), list: list(() => CorpsBossBoxItem) },
  { h: 920 },
);

/** All bosses with their chests. */
@component('CorpsBossListWin')
export class CorpsBossListWin extends CorpsBossListWinH {
  override regView(): void {
    closeWithGuild(this);
    // What a boss has left is known some time after its fall.
    this.regViewFun(CorpsBossModule.ins, [CorpsBossMsg.INFO_UPDATE, CorpsBossMsg.STATE_UPDATE], this.draw);
  }

  override onShow(): void {
    this.draw();
    this.list.scrollTo(Math.max(0, (CorpsBossModule.ins.info?.bossId ?? 1) - 1));
  }

  private draw(): void {
    this.list.array = CorpsBossConfigLO.getAll();
  }
}
