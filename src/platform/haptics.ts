import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics';

/** Failures are ignored: not every device supports it. */
export const lightImpact = () => {
  impactAsync(ImpactFeedbackStyle.Light).catch(() => {});
};
