import { groundShadow } from '#features/pet/view/pieces';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { gainSheet } from '#model/quality/growthPieces';
import { qualityStage } from '#model/quality/stage';
import { CBaseView } from '#ui/base/CBaseView';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { LookPicture, ON_PICTURE } from '#ui/layout/look';
import { backed, box, label, list, medalButton, richText, spine, stack, title, view } from '#ui/layout/pieces';
import { starRow } from '#ui/widgets/star/starRow';
import { WingAutoUpgradeView } from './WingAutoUpgradeView';
import { WingDetailTxt } from './WingDetailTxt';
import { WingExpBar } from './WingExpBar';
import { WingLevelAttrTxt } from './WingLevelAttrTxt';

export const WingMainViewH = bind(
  CBaseView,
  {
    stageBox: qualityStage(
      { w: 640, grow: true },
      {
        petBox: box(
          { x: 0, y: 0 },
          {
            shadowImg: groundShadow({ x: 0, y: -136, w: 280, h: 48 }),
            uiRole: spine('', { x: 0, y: -136, scale: 2.8 }),
            nameTF: title('', { x: 0, y: 176, ...ON_PICTURE }),
            starBox: starRow({ x: 0, y: 132 }),
            attrTF: label('', { x: 0, y: -176, ...ON_PICTURE }),
          },
        ),
        upgradeSpine: spine('', { x: 0, y: -32, scale: 1.6, visible: false }),
        previewSkillBtn: medalButton('技能', { emblem: 'spell-book', x: -256, y: -128 }),
        changeBtn: medalButton(
          '幻形',
          { emblem: 'paw-print', x: 256, y: -128 },
          { skinDot: redPoint(RedPointId.WING_SKIN) },
        ),
      },
    ),
    levelTxt: label('', { size: 36, bold: true }),
    expBar: view(() => WingExpBar),
    hintBox: backed(
      stack({ w: 400, h: 44 }, { upStageLvHtml: richText('', { w: 384, h: 32, align: 'center' }) }),
      LookPicture.plate,
    ),
    sheetBox: gainSheet(
      {
        detailBox: view(() => WingDetailTxt),
        levelAttrList: list(() => WingLevelAttrTxt, { gap: 0, w: 560, fill: false }),
      },
      256,
    ),
    upgradeView: view(() => WingAutoUpgradeView),
  },
  { w: 640, h: 1000, gap: 8 },
);
