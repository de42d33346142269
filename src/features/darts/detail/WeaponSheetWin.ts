import { App } from '#framework/App';
import { DartsHelper, type LevelTexts } from '../DartsHelper';
import { DartsModule } from '../DartsModule';
import type { DartsVoData } from '../DartsVoData';
import type { DartsRow } from '../rows';
import { choosePreset, fillPresetMenu } from '../view/actions';
import { badgeOf, shownLevelRow, shownPresetId, weaponReward } from '../view/shown';
import { WeaponSheetWinH } from './WeaponSheetWin.h';

/** Base of the windows that describe one weapon, owned or not. */
export class WeaponSheetWin extends WeaponSheetWinH {
  #row: DartsRow | undefined;

  override onInit(): void {
    this.item.allowClick(false);
    fillPresetMenu(this.menu, (presetId) => choosePreset(this.menu, this.weapon, presetId));
    this.addClick(this.selectMaskBox, () => App.tips.toast('暗器还未获取'));
  }

  protected get shownRow(): DartsRow | undefined {
    return this.#row;
  }

  protected get weapon(): DartsVoData | undefined {
    return this.#row && DartsModule.ins.GetDartsData(this.#row.id);
  }

  /** All but level, cooldown and trigger rate, which each window words in its own way. */
  protected showWeapon(row: DartsRow): LevelTexts {
    this.#row = row;
    const texts = DartsHelper.getLevelTexts(shownLevelRow(row.id));
    this.item.setData(weaponReward(row.id));
    this.nameTF.text = row.name;
    this.nameTF.fontColor = DartsHelper.getNameStroke(row.quality);
    this.actBox.visible = row.showAct;
    this.qualityImg.skin = badgeOf(row.quality);
    this.skillNameTF.text = texts.skill?.name ?? '';
    this.descHtml.text = texts.desc;
    this.menu.showKeySelect(shownPresetId(row));
    this.selectMaskBox.visible = !this.weapon;
    this.attrBox.show(texts.attrs, (line, text) => line.setData(text));
    return texts;
  }
}
