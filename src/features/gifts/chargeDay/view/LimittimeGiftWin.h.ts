import { RebateTag } from '#features/activity/gift/RebateTag';
import { UiId } from '#framework/UiId';
import { CBaseWin } from '#ui/base/CBaseWin';
import { windowHead } from '#ui/frames/windowHead';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { box, countdown, image, repeat, view } from '#ui/layout/pieces';
import { GiftShowcase } from '../../view/GiftShowcase';
import { pageArrows } from '../../view/pageArrows';
import { PackDaysView } from './PackDaysView';
import { ShowcaseSkillItem } from './ShowcaseSkillItem';

export const LimittimeGiftWinH = bind(CBaseWin, {
  headView: windowHead(UiId.LIMITTIME_GIFT),
  headBox: box(
    { w: 560, h: 320 },
    {
      showcase: view(() => GiftShowcase, { x: 0, y: 0 }),
      skillContentBox: repeat(() => ShowcaseSkillItem, {
        flow: 'row',
        x: -128,
        y: -8,
        w: 256,
        h: 96,
        gap: 4,
        justify: 'start',
      }),
      immortalNameImg: image('', { x: 244, y: 56, scale: 0.7 }),
      discountTag: view(() => RebateTag, { wright: 16, wbottom: 24, angle: 12, scale: 1.2 }),
    },
  ),
  daysView: view(() => PackDaysView),
  timeTF: countdown('限时特卖：$1', { w: 480, size: TypeSize.small, color: Look.fadedInk }),
  ...pageArrows(),
});
