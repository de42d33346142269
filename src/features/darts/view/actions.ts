import { App } from '#framework/App';
import { GuideMgr } from '#main/guides/GuideMgr';
import { GuideTaskModel } from '#main/guides/GuideTaskModel';
import { DartsPresetConfigLO } from '#tables/darts/DartsPresetConfigLO';
import type { CBaseGameUI } from '#ui/base/CBaseGameUI';
import { CommonMenuData } from '#ui/widgets/menu/CommonMenuData';
import type { CommonSelectMenuButton } from '#ui/widgets/menu/CommonSelectMenuButton';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { DartsModule } from '../DartsModule';
import { DartsMsg } from '../DartsMsg';
import { DartsNetCmd } from '../DartsNetCmd';
import { DartsStateMgr } from '../DartsStateMgr';
import type { DartsVoData } from '../DartsVoData';
import { DartsDeployState } from '../dartsTypes';

const CHANGES = [
  DartsMsg.DARTS_GET_CHANGE,
  DartsMsg.DARTS_FRAGMEMT_GET_CHANGE,
  DartsMsg.DARTS_PRESET_CHANGE,
  DartsMsg.DARTS_UPGRADE_CHANGE,
  DartsMsg.DARTS_DEPLOY_CHANGE,
  DartsMsg.DARTS_COMPOSITE_FRAGMENT_CHANGE,
];

/** In `regView`: tells a view of every change of weapons, fragments and slots. */
export function followDarts(follower: CBaseGameUI, onChange: () => void): void {
  follower.regViewFun(DartsModule.ins, CHANGES, onChange);
}

/** For a button whose press may be the main line's task. */
export function reportPress(): void {
  GuideTaskModel.ins.submitTask();
  GuideMgr.ins.upDis();
}

export const wearCaption = (id: number): string => (DartsModule.ins.IsInDeploy(id) ? '卸下' : '装配');

/** Takes a weapon off or puts it on; it never leaves one waiting for a slot. */
export function toggleWear(weapon: DartsVoData): void {
  const model = DartsModule.ins;
  const { code } = weapon;
  if (model.IsInDeploy(code)) DartsStateMgr.ins.takeOffHandler(code);
  else if (model.IsInDeployOne(code) === DartsDeployState.ONE_OTHER) {
    ConfirmWin.openTips('是否确定下阵已装备的暗器，上阵当前选中暗器?', () => DartsStateMgr.ins.replaceHandler(weapon));
  } else if (model.GetEmptySlot()) DartsStateMgr.ins.takeOnHandler(weapon);
  else App.tips.toast('当前槽位已满');
}

export function upgradeOnce(weapon: DartsVoData): void {
  if (weapon.IsCanUpgrade(true)) DartsNetCmd.ins.levelUp({ [weapon.code]: weapon.GetOnceUpgradeLevel() });
}

export function fillPresetMenu(menu: CommonSelectMenuButton, onChoose: (presetId: number) => void): void {
  const entries = DartsPresetConfigLO.getAll().map((preset) => new CommonMenuData(preset.effect, preset, preset.id));
  menu.setMenu(entries, ({ key }) => onChoose(Number(key)));
}

/** The menu goes on showing the present choice until the server has agreed to the new one. */
export function choosePreset(menu: CommonSelectMenuButton, weapon: DartsVoData | undefined, presetId: number): void {
  if (!weapon || weapon.presetId === presetId) return;
  menu.showKeySelect(weapon.presetId);
  DartsNetCmd.ins.preset({ [weapon.code]: presetId });
}
