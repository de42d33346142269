import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CavernRelicConfigLO } from '#tables/cavern/CavernRelicConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { LayerType } from '#ui/layers/LayerType';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, box, image, label, repeat, title } from '#ui/layout/pieces';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { QuestionWin } from '#ui/windows/QuestionWin';
import { CavernModule } from '../CavernModule';
import { CavernNetCmd } from '../CavernNetCmd';
import type { Cell } from '../path/Cell';

const CARD = { w: 184, h: 312 };

const CavernBlessItemH = bind(
  CBaseView,
  {
    cardBox: backed(
      box(CARD, {
        bgImg: image('', { x: 0, y: 72, w: 152, h: 136 }),
        iconImg: image('', { x: 0, y: 72, w: 96, h: 96 }),
        nameTF: title('', { x: 0, y: -20, w: 168, color: Look.ink, size: TypeSize.large }),
        descTF: label('', { x: 0, y: -88, w: 168, h: 88, color: Look.fadedInk, size: TypeSize.small }),
      }),
      LookPicture.card,
    ),
  },
  CARD,
);

/** A relic to choose. */
@component('CavernBlessItem')
class CavernBlessItem extends CavernBlessItemH {
  setData(relicId: number, onChoose: () => void): void {
    const relic = CavernRelicConfigLO.get(relicId);
    this.bgImg.skin = relic?.bgImg ?? '';
    this.iconImg.skin = relic?.icon ?? '';
    this.nameTF.text = relic?.name ?? '';
    this.descTF.text = relic?.descs?.join('\n') ?? '';
    this.setTap(onChoose);
  }
}

const CavernBlessWinH = bind(QuestionWin, {
  titleTF: title('遗宝祝福'),
  hintTF: label('供台上的遗宝，只能带走一件', { color: Look.fadedInk }),
  relicBox: repeat(() => CavernBlessItem, { flow: 'row', gap: 12, w: 580, h: 320 }),
});

/** Up to three relics, one of which becomes the player's blessing. */
@component('CavernBlessWin')
export class CavernBlessWin extends CavernBlessWinH {
  static override openUI(cell: Cell): void {
    if (CavernModule.ins.getEventData(cell)?.content?.buffIds?.length) CavernBlessWin.openOn(LayerType.UI, cell);
    else App.tips.toast('事件内容中没有BUFF信息');
  }

  override onRefresh(cell: Cell): void {
    const relics = CavernModule.ins.getEventData(cell)?.content?.buffIds ?? [];
    this.relicBox.show(relics.slice(0, 3), (item, relic, index) => item.setData(relic, () => this.choose(cell, index)));
  }

  private choose(cell: Cell, index: number): void {
    // The window opens by itself when the figure has arrived, perhaps under a finger.
    if (this.isUnread) return;
    const take = () =>
      CavernNetCmd.ins.bless(cell, index, () => {
        App.tips.toast('获得祝福');
        this.closeSelf();
      });
    if (CavernModule.ins.getBuffIds().length > 0) ConfirmWin.openTips('当前已有祝福，是否要替换？', take);
    else take();
  }
}
