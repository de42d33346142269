import { component } from '#engine/scene/ClassRegistry';
import type { BracketMatch } from '#features/tournament/bracket';
import { BracketOfEight } from '#features/tournament/view/BracketOfEight';
import { PlayerModule } from '#model/player/PlayerModule';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, createView } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { image, view } from '#ui/layout/pieces';
import type { Sample } from '../Sample';

@component('BracketSheet')
class BracketSheet extends bind(CBaseView, {
  sheetImg: image(LookPicture.window, { x: 0, y: 0, w: 720, h: 920, stretch: true }),
  bracket: view(() => BracketOfEight),
}) {}

export const sample: Sample = async ({ root, login }) => {
  await login();
  const side = (id: number) => ({
    player: { ...PlayerModule.ins.vo, id, name: `镖师${id}号`, icon: 1 + (id % 6) },
    power: '29.8万',
    notes: ['【江湖】', '人气：1200'],
  });
  const match = (a: number, b: number, isAttackerWin: boolean, isOver = true): BracketMatch => ({
    sides: [side(a), b ? side(b) : {}],
    isOver,
    isAttackerWin,
    onReplay: isOver && b ? () => {} : undefined,
  });
  const first = [match(1, 0, true), match(2, 7, true), match(4, 5, false), match(3, 6, true)];
  const sheet = createView(BracketSheet);
  root.addChildLast(sheet);
  sheet.bracket.show([first, [match(1, 5, false), match(2, 3, true, false)], []], ['64强', '32强', '16强', '8强']);
};
