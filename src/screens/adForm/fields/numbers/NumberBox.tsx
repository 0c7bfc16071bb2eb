import { useId } from 'react';
import { useTranslation } from 'react-i18next';
import type { TextInputProps } from 'react-native';
import styled from 'styled-components/native';
import { FieldError, InputBox, LabelText, PlainInput, Star } from '@/components/forms/FieldParts';
import { Pressable } from '@/components/Pressable';
import { Subtitle2 } from '@/components/text/Typography';
import type { Unit } from '@/config/schemaTypes';
import { textOf, unitName } from '@/i18n/textOf';
import { describedBy } from '@/platform/fieldError';
import type { FormScroll } from '../../types';
import { useInputAboveKeyboard } from '../useInputAboveKeyboard';

type Props = Pick<TextInputProps, 'keyboardType' | 'onBlur' | 'onChangeText'> & {
  title: string;
  value: string;
  isRequired?: boolean;
  error?: string;
  units?: Unit[];
  selectedUnit?: Unit;
  onSelectUnit?: (unit: Unit) => void;
  testID: string;
  scroll?: FormScroll;
};

const DIGIT_WIDTH = 9;

/** A number's field with the label in the same row. Several units are buttons beside it. */
export function NumberBox({
  title,
  value,
  onChangeText,
  onBlur,
  keyboardType,
  isRequired,
  error,
  units = [],
  selectedUnit,
  onSelectUnit,
  testID,
  scroll,
}: Props) {
  const { t } = useTranslation();
  const input = useInputAboveKeyboard(scroll);
  const errorId = useId();
  const onlyUnit = units.length === 1 ? units[0] : undefined;

  return (
    <Field>
      <Row>
        <Box accessible={false} pressedOpacity={1} onPress={() => input.current?.focus()} $hasError={!!error}>
          <Title numberOfLines={1} $hasError={!!error}>
            {title}
          </Title>
          {isRequired && <RequiredStar> *</RequiredStar>}
          <Input
            ref={input}
            aria-label={title}
            aria-required={isRequired}
            {...describedBy(errorId, error)}
            keyboardType={keyboardType}
            value={value}
            onChangeText={onChangeText}
            onBlur={onBlur}
            testID={testID}
            // on a narrow screen the label is cut, not the number
            style={{ minWidth: 16 + DIGIT_WIDTH * value.length }}
          />
          {onlyUnit && <OnlyUnit aria-label={unitName(t, onlyUnit)}>{textOf(t, onlyUnit)}</OnlyUnit>}
        </Box>
        {units.length > 1 && (
          <Units role="radiogroup" aria-label={t('unit')}>
            {units.map((unit) => (
              <UnitButton
                key={unit}
                role="radio"
                aria-checked={unit === selectedUnit}
                aria-label={unitName(t, unit)}
                onPress={() => onSelectUnit?.(unit)}
                $isSelected={unit === selectedUnit}
              >
                <UnitText numberOfLines={1} $isSelected={unit === selectedUnit}>
                  {textOf(t, unit)}
                </UnitText>
              </UnitButton>
            ))}
          </Units>
        )}
      </Row>
      {!!error && <FieldError id={errorId}>{error}</FieldError>}
    </Field>
  );
}

const Field = styled.View`
  margin-bottom: 8px;
`;

const Row = styled.View`
  flex-direction: row;
  gap: 4px;
`;

const Units = styled(Row)``;

const Box = styled(InputBox)`
  flex: 1;
  flex-direction: row;
  align-items: center;
  min-width: 0;
  height: 40px;
  padding-left: 12px;
`;

const Title = styled(LabelText)`
  max-width: 65%;
`;

const RequiredStar = styled(Star)`
  flex-shrink: 0;
`;

const Input = styled(PlainInput)`
  flex: 1;
  height: 38px;
  padding: 0 12px 0 4px;
  text-align: right;
`;

const OnlyUnit = styled(Subtitle2)`
  margin-right: 12px;
  color: ${({ theme }) => theme.colors.labelColor2};
`;

const UnitButton = styled(Pressable)<{ $isSelected: boolean }>`
  width: 50px;
  height: 40px;
  align-items: center;
  justify-content: center;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme: { colors }, $isSelected }) =>
    $isSelected ? colors.blue : colors.cardBackground};
`;

const UnitText = styled(Subtitle2)<{ $isSelected: boolean }>`
  color: ${({ theme: { colors }, $isSelected }) => ($isSelected ? colors.white : colors.labelColor1)};
`;
