import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CostItemComp } from '#model/cell/CostItemComp';
import { followOwned } from '#model/followOwned';
import { QualityUtil } from '#model/quality/QualityUtil';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { backed, box, button, column, image, label, progress, repeat, row, spine, stack } from '#ui/layout/pieces';
import { loopClip } from '#ui/spine/loopClip';
import { BuildingState } from '../../buildings/buildingStates';
import type { FurniturePiece } from '../../buildings/Furnishing';
import { InstallationModule } from '../../buildings/InstallationModule';
import { InstallationMsg } from '../../buildings/InstallationMsg';
import { InstallationNetCmd } from '../../buildings/InstallationNetCmd';
import type { InstallationVoData } from '../../buildings/InstallationVoData';
import { InsBuildSystemCostItem } from './InsBuildSystemCostItem';

const LIGHTS = 'fx_jianzhushengji';
const ICON = { x: 0, y: 0, w: 112, h: 112 };

const InsBuildSystemDetailViewH = bind(
  CBaseView,
  {
    proBox: row(
      { gap: 24, h: 72 },
      {
        barBox: stack(
          { w: 456, h: 72 },
          {
            proTF: label('', { x: 0, y: 22, w: 456, color: Look.fadedInk }),
            proBar: progress({ x: 0, y: -12, w: 456, h: 32 }),
            proBarSpine: spine('', { x: 0, y: -12 }),
            proNumTF: label('', { x: 0, y: -12, size: TypeSize.small, ...ON_PICTURE }),
          },
        ),
        upgradImg: box(
          { w: 80, h: 80 },
          { upgradImgSpine: spine('', { x: 0, y: 0 }), markImg: image('home_mark_up', { x: 0, y: 0, w: 80, h: 80 }) },
        ),
      },
    ),
    itemCostBox: repeat(() => InsBuildSystemCostItem, { flow: 'row', gap: 20, h: 124 }),
    pieceBox: backed(
      row(
        { w: 624, h: 160, gap: 16, pad: 16 },
        {
          iconBox: box(
            { w: 112, h: 112 },
            { selectIconDiImg: image('', ICON), selectIconImg: image('', { ...ICON, w: 88, h: 88 }) },
          ),
          textBox: column(
            { w: 248, gap: 4, align: 'start' },
            {
              nameBox: row(
                { w: 248, h: 40, gap: 12, justify: 'start', live: true },
                { nameTF: label('', { size: TypeSize.large }), levelTF: label('', { color: Look.jade }) },
              ),
              descTF: label('', { w: 248, wrap: true, align: 'left', size: TypeSize.small, color: Look.fadedInk }),
            },
          ),
          payBox: column(
            { w: 200, gap: 12 },
            {
              oneItemCostBox: repeat(() => CostItemComp, { gap: 4, w: 200, h: 40 }),
              itemSureBtn: button('提升', { main: true, w: 200 }),
            },
          ),
        },
      ),
      LookPicture.card,
    ),
    productBox: column(
      { gap: 0 },
      {
        productRow: row(
          { h: 56, gap: 12, live: true },
          {
            productIconImg: image('', { w: 56, h: 56 }),
            productNameTF: label('', {}),
            productSpeedTF: label('', { color: Look.jade, size: TypeSize.large }),
          },
        ),
        productDescTF: label('', { w: 600, size: TypeSize.small, color: Look.fadedInk }),
      },
    ),
  },
  { w: 640, h: 460, gap: 8 },
);

/** The furniture of a building. When all of it has been raised, the building can be. */
@component('InsBuildSystemDetailView')
export class InsBuildSystemDetailView extends InsBuildSystemDetailViewH {
  /** Called when all furniture is there, and the player goes on to raise the building. */
  onUpgrade: (() => void) | null = null;
  private slot: InstallationVoData | undefined;
  private piece: FurniturePiece | undefined;

  override regView(): void {
    const { INSTALLATION_UPDATE_FURNITURE_LEVEL, INSTALLATION_UPDATE_ENTER_LEAVE, INSTALLATION_UPDATE_LEVEL } =
      InstallationMsg;
    const changes = [INSTALLATION_UPDATE_FURNITURE_LEVEL, INSTALLATION_UPDATE_ENTER_LEAVE, INSTALLATION_UPDATE_LEVEL];
    this.regViewFun(InstallationModule.ins, changes, this.redraw);
    followOwned(this, this.redraw);
  }

  override onShow(): void {
    this.setTap(() => this.raise(), this.itemSureBtn);
    this.setTap(() => this.goToUpgrade(), this.upgradImg);
  }

  onUpdate(slot: InstallationVoData): void {
    this.slot = slot;
    this.piece = this.nextPiece ?? slot.furnishing.showFurnitureLos()[0];
    this.redraw();
  }

  /** The first that can be raised before the building has to be. */
  private get nextPiece(): FurniturePiece | undefined {
    return this.slot?.furnishing.showFurnitureLos().find((piece) => !this.isFull(piece));
  }

  private isFull(piece: FurniturePiece): boolean {
    const { furnishing, level = 0 } = this.slot ?? {};
    return (
      piece.installLevel > level ||
      !furnishing ||
      furnishing.furnitureLv(piece) >= (furnishing.rangeOf(piece)?.lvLimit ?? 0)
    );
  }

  private redraw(): void {
    const { slot } = this;
    if (!slot) return;
    this.drawProgress(slot);
    this.itemCostBox.show(slot.furnishing.showFurnitureLos(), (item, piece) =>
      item.setData(slot, piece, piece === this.piece, () => this.choose(piece)),
    );
    this.pieceBox.visible = !!this.piece;
    if (this.piece) this.drawPiece(slot, this.piece);
    this.drawProduct(slot);
  }

  private drawProgress(slot: InstallationVoData): void {
    const { progress, isEmpty } = slot.furnishing;
    const isComplete = slot.furnishing.checkSelfUpgradBaseIsAchieve();
    this.proBox.visible = !isEmpty;
    this.proBar.progress = progress.total > 0 ? progress.value / progress.total : 1;
    this.proNumTF.text = `${progress.value}/${progress.total}`;
    this.proTF.text = isComplete ? '家具已备齐，可以升级建筑' : '备齐家具，方可升级建筑';
    this.markImg.node.setGray(!isComplete);
    loopClip(this.proBarSpine, isComplete ? LIGHTS : undefined, 'jindutiao');
    loopClip(this.upgradImgSpine, slot.getState() === BuildingState.UPGRADABLE ? LIGHTS : undefined, 'anniu');
  }

  private drawPiece({ furnishing }: InstallationVoData, piece: FurniturePiece): void {
    const level = furnishing.furnitureLv(piece);
    this.selectIconDiImg.skin = QualityUtil.getQualityUrl(piece.quality);
    this.selectIconImg.skin = piece.icon;
    this.nameTF.text = piece.name;
    this.levelTF.text = `${level}/${furnishing.rangeOf(piece)?.lvLimit ?? level}`;
    this.descTF.text = piece.desc;
    this.oneItemCostBox.show(furnishing.costOf(piece)?.list ?? [], (item, cost) => item.setCost(cost));
    this.itemSureBtn.gray = this.isFull(piece);
  }

  private drawProduct(slot: InstallationVoData): void {
    const { isResource, reward } = slot.baseLo;
    const thing = reward?.parser;
    this.productBox.visible = isResource && !!thing;
    this.productIconImg.skin = thing?.getShowImg(56, 56) ?? '';
    this.productNameTF.text = thing?.getName() ?? '';
    this.productSpeedTF.text = `${slot.addMinuteValue()}/分`;
    this.productDescTF.text = thing?.getDescription() ?? '';
  }

  private choose(piece: FurniturePiece): void {
    if (piece.installLevel > (this.slot?.level ?? 0)) {
      App.tips.toast(`${piece.installLevel}级解锁`);
      return;
    }
    this.piece = piece;
    this.redraw();
  }

  private raise(): void {
    const { slot, piece } = this;
    if (!slot || !piece || !slot.furnishing.checkFurnitureIsUpgrad(piece, true)) return;
    InstallationNetCmd.ins.furnitureLevelUp(slot, piece.id, () => {
      if (this.piece === piece && this.isFull(piece)) this.piece = this.nextPiece ?? piece;
      this.redraw();
    });
  }

  private goToUpgrade(): void {
    if (this.slot?.furnishing.checkSelfUpgradBaseIsAchieve()) this.onUpgrade?.();
  }
}
