import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { clamp } from '#framework/core/numbers';
import { reloadGame } from '#framework/device/reloadGame';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { fitView } from '#ui/layout/bind';
import type { ServerVo } from '../../channel/ServerListContent';
import { ChooseServerMsg, SELECTED_SERVER_KEY } from '../ChooseServerMsg';
import { LoginModel } from '../LoginModel';
import type { ServerAreaTabItem } from './ServerAreaTabItem';
import { ServerListWinH } from './ServerListWin.h';
import { ServerTitleConfig } from './ServerTitleConfig';

/** From the top of one row to the top of the next. */
const TAB_STEP = 80;
const SERVER_STEP = 128;
const LEAST_HEIGHT = 376;
const MOST_HEIGHT = 720;

/** All servers by area. Choosing another one during the game restarts the client. */
@component('ServerListWin')
export class ServerListWin extends ServerListWinH {
  private selectTabIndex = 0;

  override onInit(): void {
    this.addClick(this.closeBtn, this.closeSelf);
    this.tabList.renderHandler = (tab: ServerAreaTabItem, index) => {
      tab.setData(this.tabList.getItem(index) as string);
      tab.isSelect(index === this.selectTabIndex);
    };
    this.tabList.selectHandler = (index) => this.selectArea(index);
    this.serverList.selectHandler = (index) => this.selectServer(this.serverList.getItem(index) as ServerVo);
  }

  override regView(): void {
    this.regViewFun(ServerTitleConfig.ins, ServerTitleConfig.SERVER_TITLE_UPDATA, this.onRefresh);
    this.regViewFun(LoginModel.ins, ChooseServerMsg.INIT_SERVER_INFO, this.onRefresh);
  }

  override onRefresh(): void {
    this.tabList.array = LoginModel.ins.serverArenaNameList;
    this.fitLists();
    this.tabList.scrollToIndex(0);
    this.selectArea(0);
  }

  /** Makes the lists as high as the longest needs, so that the window keeps its size in every area. */
  private fitLists(): void {
    const { serverArenaNameList: areas } = LoginModel.ins;
    const servers = areas.map((area) => LoginModel.ins.getServerVoByArenaName(area)?.length ?? 0);
    const needed = Math.max(areas.length * TAB_STEP, Math.max(0, ...servers) * SERVER_STEP);
    this.tabList.h = this.serverList.h = clamp(needed, LEAST_HEIGHT, MOST_HEIGHT);
    fitView(this.node);
  }

  private selectArea(index: number): void {
    this.selectTabIndex = index;
    this.tabList.reload();
    const area = LoginModel.ins.serverArenaNameList[index] ?? '';
    this.serverList.array = LoginModel.ins.getServerVoByArenaName(area) ?? [];
  }

  private selectServer(server: ServerVo): void {
    const model = LoginModel.ins;
    const isInGame = !!ModuleMgr.find('AccountModule')?.vo;
    if (isInGame && server.id !== model.selectServer?.id) {
      App.storage.set(SELECTED_SERVER_KEY, server.id, false);
      reloadGame();
      return;
    }
    if (model.setSelectServer(server)) this.closeSelf();
  }
}
