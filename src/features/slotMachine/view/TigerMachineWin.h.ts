import { UiId } from '#framework/UiId';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { BANNER_GOLD } from '#model/cell/bannerTitle';
import { milestoneBar } from '#model/claim/pieces';
import { ScorePlate } from '#model/claim/ScorePlate';
import { CBaseWin } from '#ui/base/CBaseWin';
import { windowHead } from '#ui/frames/windowHead';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { box, button, image, label, redDot, repeat, row, scroll, view } from '#ui/layout/pieces';
import { TigerMachineLotteryCost } from './TigerMachineLotteryCost';
import { TigerMachineSlotItem } from './TigerMachineSlotItem';

const symbols = () => repeat(() => TigerMachineSlotItem, { gap: 0 });
const reelAt = (x: number) => ({ x, y: 0, w: 136, h: 288, grow: false, fill: false });

export const TigerMachineWinH = bind(CBaseWin, {
  headView: windowHead(UiId.TIGER_MACHINE),
  banner: view(() => ActivityBanner, { fill: true }),
  slotContentBox: box(
    { w: 560, h: 368 },
    {
      cabinetImg: image('slot_cabinet', { x: 0, y: 0, w: 560, h: 368 }),
      firstPanel: scroll(reelAt(-152), { firstReel: symbols() }),
      secondPanel: scroll(reelAt(0), { secondReel: symbols() }),
      thirdPanel: scroll(reelAt(152), { thirdReel: symbols() }),
      glassImg: image('slot_glass', { x: 0, y: 0, w: 560, h: 368 }),
    },
  ),
  achBox: row(
    { w: 560, gap: 8 },
    {
      achPlate: view(() => ScorePlate),
      achPanel: scroll(
        { horizontal: true, w: 432, h: 152, fill: false },
        { achBar: milestoneBar({ w: 432, fill: false }) },
      ),
    },
  ),
  lotteryBtn: button(
    '',
    { w: 440, h: 104, main: true },
    {
      lotteryTF: label('拉动机关', { x: -80, y: 0, size: TypeSize.large, color: Look.paper }),
      freeTF: label('本次免费', { x: 88, y: 0, size: TypeSize.large, color: BANNER_GOLD, bold: true }),
      cost: view(() => TigerMachineLotteryCost, { x: 88, y: 0 }),
      freeRed: redDot(),
    },
  ),
});
