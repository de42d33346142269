import { component } from '#engine/scene/ClassRegistry';
import type { Label } from '#engine/text/Label';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, TypeSize } from '#ui/layout/look';
import { backed, box, button, image, label, spine } from '#ui/layout/pieces';
import { loopClip } from '#ui/spine/loopClip';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import type { CampLevelRow } from '../../model/rows/rowTypes';
import { CELL_SIZE, cardFace, drawFace, lookOfKind } from '../../view/cell/cardFace';
import { playPreview } from '../../view/playPreview';

// What a camp's level brings to look at, in the tips that list the levels.

const OPTIONS = { flow: 'row', w: 376, gap: 16, justify: 'start' } as const;

const caption = (text: string) => label(text, { size: TypeSize.small });

/** Marks the caption, and gives the card. */
function cardOf(activateTF: Label, onlyId: number, isReached: boolean): MartialArtsVoData | undefined {
  activateTF.fontColor = isReached ? '#D7D1BB' : '#878C91';
  return MartialArtsModule.ins.martialArtsVoToOnlyId(onlyId);
}

const CardPreviewH = bind(
  CBaseView,
  { cardBox: box(CELL_SIZE, cardFace(CELL_SIZE.w)), activateTF: caption('激活专属卡面') },
  { ...OPTIONS, h: CELL_SIZE.h },
);

/** The card's face at a level of its camp. */
@component('MartialArtsCampCardPreviewItem')
export class MartialArtsCampCardPreviewItem extends CardPreviewH {
  setData(level: CampLevelRow, onlyId: number, isReached: boolean): void {
    const card = cardOf(this.activateTF, onlyId, isReached);
    if (card)
      drawFace(this, {
        ...lookOfKind(card.baseLo, card.qualityLo, level),
        name: card.baseLo.kapaiHNameIcon,
        nameSpine: '',
      });
  }
}

const NamePreviewH = bind(
  CBaseView,
  {
    nameBox: backed(
      box({ w: 224, h: 72 }, { nameImg: image('', { x: 0, y: 0, scale: 0.8 }), nameSpine: spine('', { x: 0, y: 0 }) }),
      LookPicture.card,
    ),
    activateTF: caption('激活流光题名'),
  },
  { ...OPTIONS, h: 72 },
);

/** The card's name at a level of its camp. */
@component('MartialArtsCampNamePreviewItem')
export class MartialArtsCampNamePreviewItem extends NamePreviewH {
  setData(level: CampLevelRow, onlyId: number, isReached: boolean): void {
    const kind = cardOf(this.activateTF, onlyId, isReached)?.baseLo;
    this.nameImg.skin = kind?.hNameIcon(level) ?? '';
    loopClip(this.nameSpine, kind?.nameLiuGuangSpine(level), 'loop');
  }
}

const BannerPreviewH = bind(
  CBaseView,
  {
    iconImg: image('', { w: 96, h: 96 }),
    activateTF: caption('激活横幅'),
    playBtn: button('演武', { w: 120, h: 72, size: 24 }),
  },
  { ...OPTIONS, h: 96 },
);

/** The card's banner at a level of its camp, with a battle that shows it. */
@component('MartialArtsCampBannerPreviewItem')
export class MartialArtsCampBannerPreviewItem extends BannerPreviewH {
  private reportId: string | undefined;

  override onShow(): void {
    this.addClick(this.playBtn, this.play);
  }

  setData(level: CampLevelRow, onlyId: number, isReached: boolean): void {
    const card = cardOf(this.activateTF, onlyId, isReached);
    this.reportId = card?.campVo.marBaseLo?.reportId;
    this.iconImg.skin = card?.baseLo.squareKapaiIcon(level) ?? '';
  }

  private play(): void {
    if (playPreview(this.reportId)) TipsMgr.ins.removeStackOnce();
  }
}
