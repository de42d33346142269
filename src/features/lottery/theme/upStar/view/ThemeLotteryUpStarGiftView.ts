import { component } from '#engine/scene/ClassRegistry';
import { watchActivities } from '#features/activity/watchActivities';
import { MartialArtsMsg } from '#features/martialArts/MartialArtsMsg';
import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import { MartialArtsDeployBaseCell } from '#features/martialArts/view/cell/MartialArtsDeployBaseCell';
import { App } from '#framework/App';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, box, button, image, label, list, title, view } from '#ui/layout/pieces';
import { openActivity } from '../../../common/openActivity';
import { FundGiftParser } from '../FundGiftParser';
import { bestOwned } from './bestOwned';
import { type StarGiftRow, ThemeLotteryUpStarGiftItem } from './ThemeLotteryUpStarGiftItem';
import { ThemeLotteryUpStarGrandWin } from './ThemeLotteryUpStarGrandWin';

const BUTTON = { y: 0, w: 128, h: 72, size: TypeSize.normal };

const ThemeLotteryUpStarGiftViewH = bind(
  CBaseView,
  {
    banner: view(() => ActivityBanner, { fill: true }),
    choiceBox: backed(
      box(
        { w: 640, h: 136 },
        {
          marItem: view(() => MartialArtsDeployBaseCell, { x: -248, y: 0 }),
          suoImg: image('lock', { x: -204, y: 40, w: 35, h: 40 }),
          nameTF: title('', { x: -176, y: 20, w: 200, align: 'left', color: Look.ink }),
          stateTF: label('', { x: -176, y: -26, w: 200, align: 'left', size: TypeSize.small, color: Look.fadedInk }),
          changeBtn: button('更换', { ...BUTTON, x: 104 }),
          suoBtn: button('锁定', { ...BUTTON, x: 240, main: true }),
          detailBtn: button('详情', { ...BUTTON, x: 240 }),
        },
      ),
      LookPicture.card,
    ),
    giftList: list(() => ThemeLotteryUpStarGiftItem),
  },
  { w: 640, h: 1000, gap: 8 },
);

/** The tab of the up-star gift: the martial art that is chosen or locked, and a row for each of its stars. */
@component('ThemeLotteryUpStarGiftView')
export class ThemeLotteryUpStarGiftView extends ThemeLotteryUpStarGiftViewH {
  private uiId = '';

  override regView(): void {
    watchActivities(this, this.updateView);
    this.regViewFun(MartialArtsModule.ins, MartialArtsMsg.MARTIAL_ARTS_GET_OR_RECOVER, this.updateView);
  }

  override onShow(): void {
    this.addClick(this.changeBtn, this.change);
    this.addClick(this.suoBtn, () => this.parser?.lock());
    this.addClick(this.detailBtn, () => this.parser && bestOwned(this.parser.showBaseId()).showDetails());
  }

  onSelectShow(uiId: string): void {
    this.uiId = uiId;
    this.updateView();
    this.giftList.scrollTo(this.parser?.listIndex() ?? 0);
  }

  private get parser(): FundGiftParser | undefined {
    return openActivity(this.uiId, FundGiftParser);
  }

  private updateView(): void {
    const { parser } = this;
    if (!parser) {
      App.tips.toast('活动已结束');
      return;
    }
    const baseId = parser.showBaseId();
    const { kind, quality } = bestOwned(baseId);
    const isLocked = parser.isSuo();
    const star = parser.maxStar(baseId);
    this.banner.show({
      slogan: '锁定一门功法，星级达标便有厚礼',
      color: 'orange',
      emblem: 'stars-stack',
      endTime: parser.endTime,
    });
    if (kind) this.marItem.setLoData(kind, quality);
    this.nameTF.text = kind?.name ?? '';
    this.stateTF.text = isLocked ? (star ? `历史最高${star}星` : '尚未获得') : '锁定后不可更换';
    this.changeBtn.visible = this.suoBtn.visible = !isLocked;
    this.detailBtn.visible = this.suoImg.visible = isLocked;
    this.giftList.array = parser
      .rewLos(baseId)
      .map((gift, index, all): StarGiftRow => ({ parser, gift, next: all[index + 1], isFirst: index === 0 }));
  }

  private change(): void {
    const { parser } = this;
    if (!parser) return;
    ThemeLotteryUpStarGrandWin.openUI(parser.baseIds, parser.showBaseId(), (baseId) => {
      parser.setBaseId(baseId);
      this.updateView();
    });
  }
}
