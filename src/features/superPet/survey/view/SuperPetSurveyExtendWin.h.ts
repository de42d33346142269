import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, box, button, emptyState, image, label, list, richText, row, title, view } from '#ui/layout/pieces';
import { HINT } from '../../cell/pieces';
import { SuperPetBreedBadge } from '../../cell/SuperPetBreedBadge';
import { SuperPetSurveySelectPetItem } from '../../cell/SuperPetSurveySelectPetItem';
import { SuperPetSurveyExtendSelectItem } from './SuperPetSurveyExtendSelectItem';

export const SuperPetSurveyExtendWinH = bind(CBaseWin, {
  titleTF: title('灵宠继承'),
  extendBox: backed(
    box(
      { w: 560, h: 208 },
      {
        selectItem: view(() => SuperPetSurveyExtendSelectItem, { x: -168, y: 24 }),
        selectTF: label('选择消耗宠物', { x: -168, y: -64 }),
        curBox: view(() => SuperPetBreedBadge, { x: -168, y: -64 }),
        arrowImg: image('arrow', { x: 0, y: 24, w: 40, h: 48 }),
        targetItem: view(() => SuperPetSurveyExtendSelectItem, { x: 168, y: 24 }),
        targetTF: label('', { x: 168, y: -64 }),
        afterBox: row(
          { x: 0, y: -64, live: true, h: 48, gap: 8 },
          {
            afterTF: label('继承后可达', { color: Look.fadedInk }),
            extendLevelTF: label('', { size: TypeSize.title, color: Look.jade }),
          },
        ),
      },
    ),
    LookPicture.card,
  ),
  extendTipsHtml: richText('', { w: 528, align: 'left', ...HINT }),
  list: list(() => SuperPetSurveySelectPetItem, { grid: true, h: 376 }),
  emptyTF: emptyState(),
  sureBtn: button('继承', { main: true }),
});
