export default {
  // The milestones of the thousand draws, reached and not.
  img_lxqc_jdtdc: 'ui_milestone',
  img_lxqc_jdtdc02: 'ui_milestone_off',
};
