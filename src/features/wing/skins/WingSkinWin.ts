import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { title, view } from '#ui/layout/pieces';
import { WingListView } from './WingListView';

const WingSkinWinH = bind(CBaseWin, { titleTF: title('幻形'), listView: view(() => WingListView) });

/** The window around the skins. */
@component('WingSkinWin')
export class WingSkinWin extends WingSkinWinH {}
