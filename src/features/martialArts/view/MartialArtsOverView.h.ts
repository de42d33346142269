import { RedPointId } from '#framework/redPoints/RedPointId';
import { CBaseView } from '#ui/base/CBaseView';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { button, label, list, progress, row, view } from '#ui/layout/pieces';
import { MartialArtsOverItem } from './MartialArtsOverItem';
import { MartialArtsTypeBar } from './MartialArtsTypeBar';

export const MartialArtsOverViewH = bind(
  CBaseView,
  {
    headBox: row(
      { w: 608, gap: 16 },
      { progressTF: label('', { w: 208, align: 'left' }), progressBar: progress({ grow: true, h: 20 }) },
    ),
    cardList: list(() => MartialArtsOverItem, { grid: true, empty: '还没有这类功法，去求学寻访吧' }),
    typeBar: view(() => MartialArtsTypeBar),
    bottomBox: row(
      { gap: 16 },
      {
        recommendBtn: button('推荐', { w: 176 }),
        deployBtn: button('布阵', { main: true }, { deployRed: redPoint(RedPointId.MARTIAL_ARTS_EPLOY_ENTER) }),
        onekeyBtn: button('修习', { w: 176 }, { onekeyRed: redPoint(RedPointId.MARTIAL_ARTS_CULTIVATE_UPSTAR) }),
      },
    ),
  },
  { w: 640, h: 840, gap: 8 },
);
