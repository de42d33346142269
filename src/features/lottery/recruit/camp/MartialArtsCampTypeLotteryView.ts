import { component } from '#engine/scene/ClassRegistry';
import { bind } from '#ui/layout/bind';
import { box, column, repeat } from '#ui/layout/pieces';
import { LotteryEnterScene } from '../hub/LotteryEnterScene';
import { LotteryType } from '../LotteryType';
import { MartialArtsCampTypeLotteryMgr } from '../pools/MartialArtsCampTypeLotteryMgr';
import { ArtsDrawTab } from '../view/ArtsDrawTab';
import { artsControls, CONTROLS, STAGE, sky } from '../view/pieces';
import { WishLotteryOddWin } from '../view/WishLotteryOddWin';
import { MartialArtsCampTypeItem } from './MartialArtsCampTypeItem';

const MartialArtsCampTypeLotteryViewH = bind(
  ArtsDrawTab,
  {
    ...sky('camp', { picture: 'scenery_gate', top: 440 }),
    panel: repeat(() => MartialArtsCampTypeItem, { flow: 'row', x: 0, y: 152, gap: 8 }),
    containerBox: column(CONTROLS, { spaceBox: box({ grow: true }), ...artsControls() }),
  },
  STAGE,
);

/** The schools of the four weapons, each with a pool of its own. */
@component('MartialArtsCampTypeLotteryView')
export class MartialArtsCampTypeLotteryView extends MartialArtsCampTypeLotteryViewH {
  private type: string | undefined;

  override onInit(): void {
    super.onInit();
    this.addClick(this.probablityBtn, () => this.type && WishLotteryOddWin.openUI(this.type));
  }

  override onUpdate(): void {
    this.type = undefined;
    super.onUpdate();
  }

  protected override updateView(): void {
    const mgr = MartialArtsCampTypeLotteryMgr.ins;
    const types = mgr.showLotteryTypes;
    const selected = [this.type, LotteryType.MARTIAL_ARTS_JIAN, ...types].find((type) => type && types.includes(type));
    this.type = selected;
    this.panel.show(types, (banner, type) => banner.setData(type, type === selected, () => this.choose(type)));
    if (selected) this.showPool(mgr.sourceOf(selected), mgr.desc(selected));
    else this.timer.callLater(this, this.onEnded);
  }

  protected override onEnded(): void {
    LotteryEnterScene.closeUI();
  }

  private choose(type: string): void {
    this.type = type;
    this.refresh();
  }
}
