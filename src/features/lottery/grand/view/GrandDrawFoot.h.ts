import { milestoneBar } from '#model/claim/pieces';
import { ScorePlate } from '#model/claim/ScorePlate';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { countdown, label, row, scroll, view } from '#ui/layout/pieces';
import { DrawButton } from '../../recruit/view/DrawButton';

const FOOTNOTE = { w: 272, size: TypeSize.small, color: Look.fadedInk };

export const GrandDrawFootH = bind(
  CBaseView,
  {
    achBox: row(
      { w: 640, h: 160, gap: 8 },
      {
        lotteryNumPlate: view(() => ScorePlate),
        achPanel: scroll({ horizontal: true, w: 512, h: 160 }, { achBar: milestoneBar({ w: 512, fill: false }) }),
        achHintTF: label('', { over: true, color: Look.fadedInk }),
      },
    ),
    btnBox: row(
      { gap: 32 },
      {
        oneBtn: view(() => DrawButton, {}, { isMain: false }),
        tenBtn: view(() => DrawButton),
      },
    ),
    footBox: row(
      { gap: 32, h: 28 },
      {
        freeTimeTF: countdown('$1后免费', FOOTNOTE),
        ybRemainNumTF: label('', FOOTNOTE),
      },
    ),
  },
  { w: 640, gap: 8 },
);
