import { hostConsole } from '#framework/core/hostConsole';
import { type ByteReader, fieldClass } from './FieldClasses';
import { type FormulaFunction, FormulaMap } from './FormulaMap';

/** A formula named by a config row, with the inputs that it reads. */
@fieldClass('FormulaField')
export class FormulaField {
  private readonly _formulaFun: FormulaFunction | undefined;

  constructor(
    private readonly _md5: string,
    private readonly _formulaKeys: readonly string[],
  ) {
    this._formulaFun = FormulaMap.get(_md5);
    if (!this._formulaFun) {
      hostConsole.warn(`公式不存在:${_md5}`, _formulaKeys.length > 0 ? JSON.stringify(_formulaKeys) : '');
    }
  }

  static byteParser(reader: ByteReader): FormulaField | undefined {
    const id = reader.readVariable(true);
    const keys = Array.from({ length: reader.readUint16() }, () => reader.readVariable(true));
    return id === '' ? undefined : new FormulaField(id, keys);
  }

  get md5(): string {
    return this._md5;
  }

  getFormulaKeys(): readonly string[] {
    return this._formulaKeys;
  }

  /** 0 without inputs or without the function. */
  calcVal(inputs: Readonly<Record<string, number>> | null | undefined): number {
    return inputs && this._formulaFun ? this._formulaFun(inputs) : 0;
  }
}
