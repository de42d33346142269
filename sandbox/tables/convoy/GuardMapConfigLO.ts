import { GuardMapConfigLO } from '#tables/convoy/GuardMapConfigLO';
import { rows } from '#tables/core/TableWriter';

const NAMES = ['泉州港', '临江城', '净慈庵', '白沙渡', '演武镇', '望海塔', '通宝行', '流沙洞', '茶马驿', '敦煌城'];

export default rows(
  GuardMapConfigLO,
  NAMES.map((name, index) => ({ id: index + 1, name })),
);
