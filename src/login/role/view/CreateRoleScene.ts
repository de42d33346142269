import { component } from '#engine/scene/ClassRegistry';
import { hostSources } from '#framework/core/hostSources';
import { ChannelFlag } from '#framework/device/ChannelFlag';
import { LaunchHooks } from '#framework/launch/LaunchHooks';
import { RoleModelTable } from '#ui/role/RoleModelTable';
import { AccountNetCmd } from '../../account/AccountNetCmd';
import { ChannelBaseModel } from '../../channel/ChannelBaseModel';
import { ChannelReportType } from '../../channel/ChannelReportType';
import { SdkFacade } from '../../channel/SdkFacade';
import { askUntilAnswered } from '../../flow/askUntilAnswered';
import { MustResLoadTask } from '../../flow/MustResLoadTask';
import { LoginModel } from '../../servers/LoginModel';
import { showLoginBackground } from '../../view/loginBackground';
import type { CreateRoleItem } from './CreateRoleItem';
import { CreateRoleSceneH } from './CreateRoleScene.h';
import { isRoleNameAllowed, takeProposal } from './roleName';

const FIGURE_COUNT = 4;
const LOAD_AFTER_MS = 1500;

/** Lets a new player choose a figure and a name. */
@component('CreateRoleScene')
export class CreateRoleScene extends CreateRoleSceneH {
  private readonly selectSex = 'FEMALE';
  private onCreated: (() => void) | null = null;
  private _createRoleIndexs: number[] = [];
  private _selectIndex = 0;
  private isCreating = false;

  /** `onCreated` runs when the role exists and everything that the game needs is loaded. */
  static override openUI(onCreated: () => void): void {
    super.openUI(onCreated);
  }

  override onInit(): void {
    LaunchHooks.loadingPush?.('OPEN_CreateRoleScene');
    for (const item of this.items) this.addClick(item, () => this.choose(item.index));
    this.addClick(this.createBtn, this.create);
    this.addClick(this.randomNameBtn, this.proposeName);
  }

  override onShow(onCreated: () => void): void {
    this.onCreated = onCreated;
    const offered = SdkFacade.channelObj?.createRoleIndexs;
    this._createRoleIndexs = offered?.length === FIGURE_COUNT ? offered : [0, 1, 2, 3];
    void showLoginBackground(this.bgImg);
    this.showCreating(false);
    this.timer.once(LOAD_AFTER_MS, this, MustResLoadTask.run);
    for (const [index, figure] of this._createRoleIndexs.entries()) this.items[index]?.setData(index, figure);
    this.figureView.prepare(this._createRoleIndexs.map((figure) => RoleModelTable.skillSpineUrl(figure)));
    this.choose(Math.floor(hostSources.random() * FIGURE_COUNT));
    if (SdkFacade.checkFlag(ChannelFlag.UNDEFAILT_NAME_ON)) this.input.text = '';
    else void this.proposeName();
  }

  private get items(): CreateRoleItem[] {
    return [this.item1, this.item2, this.item3, this.item4];
  }

  private get figure(): number {
    return this._createRoleIndexs[this._selectIndex] ?? 0;
  }

  private choose(index: number): void {
    this._selectIndex = index;
    for (const item of this.items) item.setState(item.createIndex === this.figure);
    const { figure } = this;
    const row = RoleModelTable.ROLE_MODEL[figure];
    this.figureTF.text = row?.title ?? '';
    const [isLinked, linkage] = RoleModelTable.getLinkageInfo(figure);
    this.linkageBox.visible = isLinked;
    this.linkageNameTF.text = linkage;
    const stand = RoleModelTable.rolePlayerStand(figure);
    this.figureView.show({ skeleton: row?.skeleton ?? '', stand, move: index, moveDelayMs: 0 });
  }

  private proposeName(): Promise<void> {
    return takeProposal(
      this.input,
      askUntilAnswered(() => AccountNetCmd.ins.randomName(this.selectSex)),
    );
  }

  private async create(): Promise<void> {
    if (this.isCreating) return;
    LaunchHooks.loadingPush?.('Click_CreateRole');
    this.showCreating(true);
    const name = this.input.text.trim();
    const created = (await isRoleNameAllowed(name)) ? await this.askForRole(name) : undefined;
    if (!created) {
      this.showCreating(false);
      return;
    }
    LoginModel.ins.hasAccout = true;
    ChannelBaseModel.ins.reportData(ChannelReportType.REPORT_CREATE_ROLE, created.role);
    this.waitForLoad();
  }

  private askForRole(name: string): ReturnType<AccountNetCmd['create']> {
    const role = RoleModelTable.ROLE_MODEL[this.figure]?.roleId ?? 1001;
    return askUntilAnswered(() => AccountNetCmd.ins.create(role, name));
  }

  private showCreating(isCreating: boolean): void {
    this.isCreating = isCreating;
    this.createBtn.visible = !isCreating;
    this.creatingTF.visible = isCreating;
  }

  private waitForLoad(): void {
    if (!MustResLoadTask.isLoadend) {
      this.timer.frameOnce(2, this, this.waitForLoad);
      return;
    }
    LaunchHooks.loadingPush?.('CreateRole_SUCCESS');
    this.onCreated?.();
  }
}
