import { CorpsJobLimitLO } from '#tables/guild/CorpsJobLimitLO';
import { CorpsJobType } from './CorpsJobType';

interface JobLook {
  icon: string;
  /** The picture behind the rank's name. */
  label: string;
  stroke: string;
}

const PLAIN = { label: 'img_bpgl_chdb01', stroke: '#4D7F7A' };

const LOOKS: Readonly<Record<string, JobLook>> = {
  [CorpsJobType.CHIEF.name]: { ...PLAIN, icon: 'corps_img_rc_zhiwei01', label: 'img_bpgl_chdb03' },
  [CorpsJobType.VICE_CHIEF.name]: { ...PLAIN, icon: 'corps_img_rc_zhiwei02', stroke: '#AD605F' },
  [CorpsJobType.ELDERS.name]: { ...PLAIN, icon: 'corps_img_rc_zhiwei03' },
  [CorpsJobType.ELITIST.name]: { ...PLAIN, icon: 'corps_img_rc_zhiwei04' },
  [CorpsJobType.MEMBER.name]: { ...PLAIN, icon: '' },
};

/** How the ranks of a guild look. An unknown one has no look and no name. */
export class CorpsJobUtil {
  static getJobIcon(job: string): string {
    return LOOKS[job]?.icon ?? '';
  }

  static getJobNameBiaoqian(job: string): string {
    return LOOKS[job]?.label ?? '';
  }

  static getJobNameStrokeColor(job: string): string {
    return LOOKS[job]?.stroke ?? '';
  }

  static getJobName(job: string): string {
    return CorpsJobLimitLO.get(job)?.name ?? '';
  }
}
