import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { AccAttrBonusWin } from '#model/attribute/view/AccAttrBonusWin';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { box, button, image, label, spine } from '#ui/layout/pieces';
import { loopClip } from '#ui/spine/loopClip';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import { alternatingSpine } from '../../view/cell/AlternatingSpine';
import { playPreview } from '../../view/playPreview';
import { hasBanner } from '../campRows';
import type { MartialArtsCampVoData } from '../MartialArtsCampVoData';

const SIZE = { w: 560, h: 336 };
const ACTION = { y: -112, w: 120, h: 72, size: 24 };

const MartialArtsGoodOrEvilBannerItemH = bind(
  CBaseView,
  {
    bannerImg: image('', { x: 0, y: 0, ...SIZE }),
    bannerSpine: alternatingSpine({ x: 0, y: 0 }),
    nameImg: image('', { x: 128, y: 88 }),
    nameSpine: spine('', { x: 128, y: 88, visible: false }),
    fightTF: label('', { x: 128, y: 8, size: 36, color: Look.paper, stroke: Look.ink }),
    actionBox: box(
      { x: 128, y: 0, w: 256, h: SIZE.h },
      { attrBtn: button('属性', { ...ACTION, x: -64 }), playBtn: button('演武', { ...ACTION, x: 64 }) },
    ),
  },
  SIZE,
);

/** What stands in place of a card whose camp has reached a level with a banner. */
@component('MartialArtsGoodOrEvilBannerItem')
export class MartialArtsGoodOrEvilBannerItem extends MartialArtsGoodOrEvilBannerItemH {
  private camp: MartialArtsCampVoData | undefined;

  override onShow(): void {
    this.addClick(this.playBtn, () => playPreview(this.camp?.marBaseLo?.reportId));
    this.addClick(this.attrBtn, () => {
      const { camp } = this;
      AccAttrBonusWin.openUI(() => camp?.attrsDetail() ?? [], null, '属性总加成');
    });
  }

  /** Hidden for a card that has no banner. */
  setData({ campVo, baseId, baseLo, fight }: MartialArtsVoData): void {
    const level = campVo.campLvLo();
    const camp = campVo.baseLo;
    this.camp = campVo;
    this.visible = hasBanner(level);
    if (!level || !camp || !this.visible) return;
    this.bannerSpine.alternate(level.isBannerSpine ? camp.bannerSpine(baseId) : '', (isAlive) => {
      this.bannerImg.skin = isAlive && !level.isBanner ? '' : camp.bannerIcon(baseId);
    });
    this.nameImg.skin = baseLo.shoutURL(camp.id, level.level);
    loopClip(this.nameSpine, baseLo.vNameLiuGuangSpine(level), 'loop');
    this.fightTF.text = `战力 ${StringUtil.num2Wan(fight)}`;
  }
}
