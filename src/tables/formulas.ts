import { formula } from './core/FormulaMap';
