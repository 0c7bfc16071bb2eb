import type { ReactNode } from 'react';
import { TextInput } from 'react-native';
import styled from 'styled-components/native';
import { keepFocusOnEnter } from '@/platform/keyboard';
import { Pressable } from '../Pressable';
import { Body2, Subtitle2 } from '../text/Typography';

type LabelProps = {
  title: string;
  isRequired?: boolean;
  hasError?: boolean;
  testID?: string;
  /** Shown after the title. */
  children?: ReactNode;
};

export const FieldLabel = ({ title, isRequired, hasError = false, testID, children }: LabelProps) => (
  <LabelRow>
    <LabelText testID={testID} $hasError={hasError}>
      {title}
      {isRequired && <Star> *</Star>}
    </LabelText>
    {children}
  </LabelRow>
);

export const Star = styled(Subtitle2)`
  color: ${({ theme }) => theme.colors.red};
`;

export const FieldError = styled(Body2)`
  margin-top: 8px;
  color: ${({ theme }) => theme.colors.red};
`;

export const LabelText = styled(Subtitle2)<{ $hasError: boolean }>`
  flex-shrink: 1;
  color: ${({ theme: { colors }, $hasError }) => ($hasError ? colors.red : colors.labelColor1)};
`;

/** The border and background of a `PlainInput`. */
export const InputBox = styled(Pressable)<{ $hasError: boolean }>`
  border: 1px solid ${({ theme: { colors }, $hasError }) => ($hasError ? colors.red : colors.transparent)};
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

export const PlainInput = styled(TextInput).attrs({ allowFontScaling: false, ...keepFocusOnEnter })`
  min-width: 0;
  outline-style: solid;
  outline-width: 0;
  font-family: 'Onest-regular';
  font-size: 14px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const LabelRow = styled.View`
  flex-direction: row;
  align-items: center;
  margin-bottom: 4px;
`;
