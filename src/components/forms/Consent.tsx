import { type ReactNode, useId } from 'react';
import styled from 'styled-components/native';
import { describedBy } from '@/platform/fieldError';
import RadioButton from '../buttons/RadioButton';
import { Body2 } from '../text/Typography';
import { FieldError } from './FieldParts';

type Props = {
  /** The checkbox's name for screen readers. */
  label: string;
  isGiven: boolean;
  onToggle: () => void;
  error?: string;
  /** A text, which may hold links. */
  children: ReactNode;
};

/** A checkbox by which the user agrees to something before sending a form. */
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
