import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, image, label, redDot } from '#ui/layout/pieces';
import { AdvertisementModule } from '../AdvertisementModule';

export interface AdvertisementOffer {
  /** The placement. Without one the button is hidden. */
  type: string | undefined;
  /** Asks the feature's server for the reward. */
  onWatched(): void;
  /** Asked at the tap: a video whose reward couldn't be asked for is not begun. */
  mayWatch?(): boolean;
  /** "免费" when left out. */
  text?: string;
  /** What a tap says when no viewing is left. */
  usedUpText?: string;
}

const AdvertisementBtnH = bind(
  CBaseView,
  {
    watchBtn: button(
      '',
      { w: 208, h: 80, skin: 'btn_green' },
      {
        videoImg: image('', { x: -66, y: 0, w: 48, h: 48 }),
        captionTF: label('', { x: 20, y: 14, w: 116, color: Look.paper }),
        timesTF: label('', { x: 20, y: -16, w: 116, size: TypeSize.small, color: Look.paper }),
        redImg: redDot({ x: 96, y: 32 }),
      },
    ),
  },
  { w: 208, h: 80 },
);

/** The button of every reward for a video, with the viewings that are left today. Hidden where there are no videos. */
@component('AdvertisementBtn')
export class AdvertisementBtn extends AdvertisementBtnH {
  private offer: AdvertisementOffer | undefined;

  override regView(): void {
    this.regViewFun(AdvertisementModule.ins, AdvertisementModule.ADVERTISEMENT_TIMES_UPDATE, this.showTimes);
  }

  override onShow(): void {
    this.addClick(this.watchBtn, this.watch);
    this.showTimes();
  }

  setData(offer: AdvertisementOffer): void {
    this.offer = offer;
    this.visible = !!offer.type && AdvertisementModule.ins.checkOpen();
    this.captionTF.text = offer.text ?? '免费';
    this.videoImg.skin = AdvertisementModule.ins.isSpared ? 'ui_emblem_present' : 'ui_emblem_film-projector';
    this.showTimes();
  }

  private get timesLeft(): number {
    return Math.max(0, AdvertisementModule.ins.residueAdTimes(this.offer?.type ?? ''));
  }

  private showTimes(): void {
    this.timesTF.text = `${this.timesLeft}/${AdvertisementModule.ins.adFreeTotalTimes(this.offer?.type ?? '')}`;
    this.redImg.visible = this.timesLeft > 0;
    this.watchBtn.gray = this.timesLeft === 0;
  }

  private watch(): void {
    // Taken now: by the end of the video the button may show another offer.
    const { offer } = this;
    if (!offer?.type || offer.mayWatch?.() === false) return;
    if (this.timesLeft === 0) App.tips.toast(offer.usedUpText ?? '今日已无次数');
    else void AdvertisementModule.ins.watchAdvertisement(offer.type, (isWatched) => isWatched && offer.onWatched());
  }
}
