import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics';

/** Not every device can do it, and nothing depends on it. */
export const lightImpact = () => {
  impactAsync(ImpactFeedbackStyle.Light).catch(() => {});
};
