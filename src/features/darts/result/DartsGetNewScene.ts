import { component } from '#engine/scene/ClassRegistry';
import { RewardShowModule } from '#model/rewardShow/RewardShowModule';
import { DartsConfigLO } from '#tables/darts/DartsConfigLO';
import { LayerType } from '#ui/layers/LayerType';
import { bind, fitView } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { backed, box, column, image, repeat, richText, spine, title } from '#ui/layout/pieces';
import { UIUtil } from '#ui/UIUtil';
import { DartsHelper } from '../DartsHelper';
import { DartsModule } from '../DartsModule';
import type { DartsVo } from '../records';
import { levelRowAt } from '../rows';
import { MIDDLE, TEXT_COLOR } from '../view/pieces';
import { badgeOf } from '../view/shown';
import { DartsGetAttrItem } from './DartsGetAttrItem';
import { goOnHint, resultTitle, ShadedScene } from './ShadedScene';

const ICON_SIZE = 300;

const DartsGetNewSceneH = bind(ShadedScene, {
  contentBox: column(
    // The ribbon of a new fight power stands above it.
    { wcenterX: 0, wcenterY: -40, gap: 16 },
    {
      titleTF: resultTitle('获得新暗器'),
      stageBox: box(
        { w: 640, h: 440 },
        {
          bgSpine: spine('anqi_guanghuan', { ...MIDDLE, scale: 1.6 }),
          dartsImg: image('', { ...MIDDLE, w: ICON_SIZE, h: ICON_SIZE }),
          qualityImg: image('', { x: 216, y: 144, w: 112, h: 112 }),
        },
      ),
      nameTF: title('', { size: 56, stroke: Look.ink }),
      sheetBox: backed(
        column(
          { w: 576, pad: 32, gap: 16 },
          {
            descTF: richText('', { w: 512, color: TEXT_COLOR }),
            attrBox: repeat(() => DartsGetAttrItem, { gap: 0 }),
          },
        ),
        LookPicture.card,
      ),
      hintTF: goOnHint(),
    },
  ),
});

/** Celebrates a weapon that the player has never owned. */
@component('DartsGetNewScene')
export class DartsGetNewScene extends DartsGetNewSceneH {
  override ignoreClose = true;
  private onSeen: (() => void) | undefined;

  /** What waits for `onSeen` may be the pop-up that is showing, so the scene can't wait for that pop-up in turn. */
  static override openUI(weapon: DartsVo, onSeen?: () => void): void {
    RewardShowModule.Open(DartsGetNewScene, !!onSeen, null, LayerType.UI_UP, weapon, onSeen);
  }

  override onRefresh({ baseId, level }: DartsVo, onSeen?: () => void): void {
    this.finish();
    this.onSeen = onSeen;
    DartsModule.ins.markCelebrated(baseId);
    const { icon = '', name = '', quality = 0 } = DartsConfigLO.get(baseId) ?? {};
    const levelRow = levelRowAt(baseId, level);
    this.bgSpine.playAni(DartsHelper.getSpineUrl(quality), true);
    this.dartsImg.skin = UIUtil.getIconUrl(icon, ICON_SIZE, ICON_SIZE);
    this.nameTF.text = name;
    this.nameTF.strokeColor = DartsHelper.getNameStroke(quality);
    this.qualityImg.skin = badgeOf(quality);
    this.descTF.text = DartsHelper.getLevelTexts(levelRow).desc;
    this.attrBox.show(levelRow?.fixedValue ?? [], (line, attr) => line.setData(attr));
    fitView(this.node);
  }

  override onHide(): void {
    this.finish();
  }

  private finish(): void {
    const { onSeen } = this;
    this.onSeen = undefined;
    onSeen?.();
  }
}
