import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { GuideTaskModel } from '#main/guides/GuideTaskModel';
import { PetModule } from '../../model/PetModule';
import type { PetVo } from '../../model/PetVo';
import type { PetLineupPos } from '../../model/petTypes';
import { PetMsg } from '../../PetMsg';
import { LineupEditor } from '../LineupEditor';
import { PetLineupOperateViewH } from './PetLineupOperateView.h';

interface Handlers {
  onSelect?(pet: PetVo | undefined): void;
  /** Called after the last reply, granted or not, unless the editor is closed or shows something else by then. */
  onConfirmed?(): void;
}

/** The editor of one position: who could stand there, what the chosen one can do, and the button that deploys. */
@component('PetLineupOperateView')
export class PetLineupOperateView extends PetLineupOperateViewH {
  readonly editor = new LineupEditor();
  private handlers: Handlers = {};

  override onInit(): void {
    this.petList.renderHandler = (item) => {
      item.setData(item.dataSource);
      item.selected = item.dataSource === this.editor.selectPet;
    };
    this.petList.selectHandler = (index) => this.select(this.petList.getItem(index));
  }

  override regView(): void {
    const { ASSIST_PET_LINEUP, CHANGE_PET_BATTLE, PET_DATA_INIT, ADD_PET, DEL_PET } = PetMsg;
    const changes = [ASSIST_PET_LINEUP, CHANGE_PET_BATTLE, PET_DATA_INIT, ADD_PET, DEL_PET];
    this.regViewFun(PetModule.ins, changes, this.onChange);
  }

  override onShow(): void {
    this.addClick(this.certainBtn, this.confirm);
  }

  override onHide(): void {
    this.handlers = {};
  }

  setData(position: PetLineupPos, handlers: Handlers = {}): void {
    this.handlers = handlers;
    this.editor.position = position;
    this.select(this.editor.occupant);
    this.petList.scrollTo(0);
  }

  /** Without a companion, the first of the list. */
  select(wanted?: PetVo): void {
    const { editor } = this;
    editor.select(wanted);
    const pet = editor.selectPet;
    this.petList.array = editor.filterList();
    this.emptyTF.visible = !pet;
    this.nameTF.text = pet?.name ?? '';
    this.lvTF.text = pet ? `(${pet.level}级)` : '';
    this.petBox.setData(pet);
    this.buffContentBox.setData(pet);
    this.skillView.visible = !!pet;
    if (pet) this.skillView.setData(pet.baseId, pet.stage);
    GuideTaskModel.ins.submitTask();
    this.certainBtn.text = editor.isReplacing ? '替换' : '上阵';
    this.certainBtn.gray = editor.occupant === pet;
    this.handlers.onSelect?.(pet);
  }

  getLineupBtn(): Button {
    return this.certainBtn;
  }

  private onChange(): void {
    this.select(this.editor.selectPet);
  }

  private async confirm(): Promise<void> {
    const { editor, handlers } = this;
    const { selectPet } = editor;
    const isSent = await editor.confirm();
    if (isSent && handlers === this.handlers && selectPet === editor.selectPet) handlers.onConfirmed?.();
  }
}
