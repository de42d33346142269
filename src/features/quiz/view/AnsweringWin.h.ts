import { UiId } from '#framework/UiId';
import { RewardStrip } from '#model/cell/RewardStrip';
import { CBaseWin } from '#ui/base/CBaseWin';
import { windowHead } from '#ui/frames/windowHead';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { backed, box, button, column, countdown, grid, image, label, row, stack, title, view } from '#ui/layout/pieces';
import { AnsweringAccItem } from './AnsweringAccItem';
import { AnsweringAnsItem } from './AnsweringAnsItem';
import { AnsweringTypeItem } from './AnsweringTypeItem';

const subject = () => view(() => AnsweringTypeItem);
const option = () => view(() => AnsweringAnsItem);
const FADED = { color: Look.fadedInk };

export const AnsweringWinH = bind(CBaseWin, {
  headView: windowHead(UiId.ANSWERING),
  accItem: view(() => AnsweringAccItem),
  stageBox: stack(
    { w: 560, h: 600 },
    {
      checkBox: column(
        { gap: 40 },
        {
          readyTF: title('今日考较，少侠擅长哪一门？', { color: Look.ink }),
          typeBox: row({ gap: 24 }, { typeItem1: subject(), typeItem2: subject(), typeItem3: subject() }),
          ruleTF: label('每日一次，限时作答，答错亦有所得', FADED),
        },
      ),
      queBox: column(
        { gap: 16 },
        {
          paperBox: backed(
            column(
              { w: 560, h: 264, pad: 32, gap: 8 },
              {
                numberTF: label('', { w: 480, color: Look.gold }),
                queTF: label('', { w: 480, wrap: true, grow: true, size: TypeSize.large, color: Look.paper }),
                timeTF: countdown('剩余时间 $1', { w: 480, size: TypeSize.small, color: Look.deepPaper }),
              },
            ),
            'ui_tips',
          ),
          optionBox: grid({ columns: 2, gap: 16 }, { ansA: option(), ansB: option(), ansC: option(), ansD: option() }),
          prizeBox: row(
            { gap: 16 },
            { prizeTF: label('答对可得', FADED), rewardPanel: view(() => RewardStrip, { w: 272 }) },
          ),
        },
      ),
      endBox: column(
        { gap: 16 },
        {
          endImg: image('big_seal_金榜题名', { w: 224, h: 224, angle: -6 }),
          scoreHintTF: label('今日得分', FADED),
          dailyScoreTF: title('', { w: 400, size: 96, color: Look.cinnabar }),
          endTF: label('今日考较已毕，明日再来', { size: TypeSize.large }),
        },
      ),
    },
  ),
  buttonBox: row(
    { gap: 16, w: 560, h: 80, justify: 'center', live: true },
    {
      rankBtn: button('排行', { w: 152 }),
      sureBtn: button('确定', { main: true }),
      rewardBtn: button('奖励', { w: 152 }),
    },
  ),
  maskNode: box({ sidedAlign: -16, visible: false }),
});
