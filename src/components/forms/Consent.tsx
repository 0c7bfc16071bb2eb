import { type ReactNode, useId } from 'react';
import styled from 'styled-components/native';
import { describedBy } from '@/platform/fieldError';
import RadioButton from '../buttons/RadioButton';
import { Body2 } from '../text/Typography';
import { FieldError } from './FieldParts';

type Props = {
  /** What the mark is called where nobody sees the text. */
  label: string;
  isGiven: boolean;
  onToggle: () => void;
  error?: string;
  /** A text, whose links open by themselves. */
  children: ReactNode;
};

/** Something that has to be agreed to before a form can go on. */
export function Consent({ label, isGiven, onToggle, error, children }: Props) {
  const errorId = useId();

  return (
    <Field>
      <Row>
        <RadioButton
          isSelected={isGiven}
          onPress={onToggle}
          accessibilityLabel={label}
          description={describedBy(errorId, error)}
        />
        <Text $hasError={!!error}>{children}</Text>
      </Row>
      {!!error && <FieldError id={errorId}>{error}</FieldError>}
    </Field>
  );
}

const Field = styled.View`
  margin: 16px 0;
`;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 12px;
`;

const Text = styled(Body2)<{ $hasError: boolean }>`
  flex-shrink: 1;
  font-size: 13px;
  color: ${({ theme: { colors }, $hasError }) => ($hasError ? colors.red : colors.labelColor2)};
`;
