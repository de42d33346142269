import { names } from '../../sim/data/names';

/** Effects played by the code itself, by their id in the skill editor's data. */
export const BuiltInEffect = names(
  'HuDun',
  'HuDun_Destroy',
  'HuDun_Hit',
  'Zi_Po',
  'Zi_Zhan',
  'Hit_HUO',
  'Hit_Bing',
  'Hit_Xuan',
  'Hit_Du',
  'ZHILIAO',
  'ShanShen',
  'WEIYI_PROCEED',
);
