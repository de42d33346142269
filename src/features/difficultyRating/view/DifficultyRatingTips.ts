import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { tipsText } from '#ui/tips/pieces';
import { DifficultyRatingModule } from '../DifficultyRatingModule';

const DifficultyRatingTipsH = bind(CBaseView, { descHtml: tipsText({ w: 400 }) }, { frame: 'tips', w: 448 });

const AHEAD = '#CF4849';
const BEHIND = '#1FB730';

/** Says how the player stands next to the server, and what that does to the enemies. */
@component('DifficultyRatingTips')
export class DifficultyRatingTips extends DifficultyRatingTipsH {
  override autodestroy = false;
  readonly isClickSelfClose = true;

  setData(key: string, rate: number): void {
    const isAhead = rate >= 0;
    const colored = (text: string) => `<color=${isAhead ? AHEAD : BEHIND}>${text}</color>`;
    const change = isAhead ? '提升' : '降低';
    const names = joinNames(DifficultyRatingModule.ins.getAttrsNameByLo(key) ?? []);
    this.descHtml.text =
      `您${colored(isAhead ? '领先' : '落后')}全服玩家进度，玩法难度${change}，` +
      `敌人${names}${change}${colored(`${Math.abs(rate)}%`)}`;
    fitView(this.node);
  }
}

/** A、B和C */
function joinNames(names: readonly string[]): string {
  const last = names.at(-1) ?? '';
  return names.length > 1 ? `${names.slice(0, -1).join('、')}和${last}` : last;
}
