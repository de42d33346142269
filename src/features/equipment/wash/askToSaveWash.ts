import type { Id } from '#framework/requests/Commands';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { EquipmentModule } from '../EquipmentModule';
import { EquipmentState } from '../EquipmentState';

/** Asks what becomes of a soul's waiting result. It was paid for: a question that is closed unanswered leaves it waiting. */
export function askToSaveWash(id: Id, onAnswered?: () => void): void {
  const souls = EquipmentModule.ins;
  const result = () => JSON.stringify(souls.getEquipmentVo(id)?.washRandomAttrs);
  const asked = result();
  const answer = (save: boolean) => () => {
    if (souls.getEquipmentVo(id)?.hasWaitingWash) {
      // Another wash has brought a new result behind the question. The player has to see that first.
      if (result() !== asked) return;
      souls.setOperate(EquipmentState.WASH_SAVE, id, save);
    }
    onAnswered?.();
  };
  ConfirmWin.ask({
    text: '是否保存此次洗练结果',
    onSure: answer(true),
    onCancel: answer(false),
    sureLabel: '保存',
    cancelLabel: '不保存',
    canLeave: false,
  });
}
