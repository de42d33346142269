import { AttrChangeList } from '#model/attribute/view/AttrChangeList';
import { CBaseScene } from '#ui/base/CBaseScene';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { anywhere, backed, box, column, image, label, richText, row, spine, title, view } from '#ui/layout/pieces';
import { MartialArtsBaseCell } from '../../view/cell/MartialArtsBaseCell';
import { MartialArtsPosTypeItem } from '../../view/cell/MartialArtsPosTypeItem';
import { StarStep } from './StarStep';

export const GrowthResultSceneH = bind(CBaseScene, {
  closeBox: anywhere(),
  contentBox: column(
    { wcenterX: 0, wcenterY: 0, gap: 16 },
    {
      // Behind the card's middle, and behind the title too.
      bgSpine: spine('', { wcenterX: 0, wtop: 272, scale: 1.6 }),
      titleTF: title('', { size: 72, color: Look.gold, stroke: Look.ink, h: 88 }),
      cardBox: box(
        { w: 640, h: 336 },
        {
          baseItem: view(() => MartialArtsBaseCell, { x: 0, y: 0, scale: 1.5 }),
        },
      ),
      sheetBox: backed(
        column(
          { w: 608, gap: 12, pad: [16, 24, 32, 24] },
          {
            headBox: row(
              { gap: 8, w: 496 },
              {
                qualityImg: image('', { w: 16, h: 40, stretch: true }),
                fightTitleTF: label('战力', { color: Look.fadedInk }),
                fightTF: title('', { grow: true, size: 44, color: Look.cinnabar, align: 'left' }),
                jobTF: view(() => MartialArtsPosTypeItem),
                tagTF: view(() => MartialArtsPosTypeItem),
              },
            ),
            starStep: view(() => StarStep),
            attrBox: view(() => AttrChangeList),
            featureHtml: richText('', { w: 496, align: 'center', color: Look.jade }),
          },
        ),
        LookPicture.card,
      ),
      hintTF: label('点击任意处继续', { color: Look.deepPaper }),
    },
  ),
});
