import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { windowHead } from '#ui/frames/windowHead';
import { bind } from '#ui/layout/bind';
import { button, label } from '#ui/layout/pieces';
import type { Sample } from '../Sample';

const HeadWinH = bind(CBaseWin, {
  headView: windowHead('TOWER'),
  descTF: label('层层皆有守关之人，胜者方可更上一层。', { wrap: true }),
  startBtn: button('挑战', { main: true }),
});

@component('SampleHeadWin')
class HeadWin extends HeadWinH {}

/** A window whose title, help and currencies come from its UI id. */
export const sample: Sample = async ({ login }) => {
  await login();
  HeadWin.openUI();
};
