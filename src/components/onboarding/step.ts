import type { ComponentProps, ComponentType, ReactNode, RefObject } from 'react';
import type { View } from 'react-native';
import type SimpleButton from '@/components/buttons/SimpleButton';
import type { Languages } from '@/i18n/i18n';

export type OnboardingButton = {
  title: string;
  /** A function runs before the next step. */
  action: 'next' | 'skip' | (() => void);
  type: ComponentProps<typeof SimpleButton>['type'];
};

export type HighlightProps = {
  targetRef?: RefObject<View | null>;
  handleNextStep: () => void;
  children: ReactNode;
};

export type OnboardingStep = {
  /** The card at the bottom that begins a tour. Other steps are tooltips. */
  isStartStep?: boolean;
  title: string;
  description: string;
  image?: ReactNode;
  buttons?: OnboardingButton[];
  changeLanguage?: (language: Languages) => void;
  /** Shows a copy of the target at its place on the screen, with the tooltip (its children) beside it. */
  HighlightComponent?: ComponentType<HighlightProps>;
  ref?: RefObject<View | null>;
  arrow?: { position?: 'top' | 'bottom'; marginLeft?: number; marginRight?: number };
  onPress?: () => void;
  noDefaultButton?: boolean;
};

export type OnboardingState = { isVisible: boolean; step: number };

export const HIDDEN: OnboardingState = { isVisible: false, step: 0 };
