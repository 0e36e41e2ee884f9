import { AccessibilityInfo } from 'react-native';

let isWished = false;
const keep = (wish: boolean) => {
  isWished = wish;
};
AccessibilityInfo.isReduceMotionEnabled().then(keep, () => {});
AccessibilityInfo.addEventListener('reduceMotionChanged', keep);

/** Whether the person has asked their device for less motion. */
export const isLessMotionWished = () => isWished;
