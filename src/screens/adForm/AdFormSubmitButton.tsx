import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import SimpleButton from '@/components/buttons/SimpleButton';

type Props = { active: boolean; checkFormLoading: boolean; onPress: () => void };

export function AdFormSubmitButton({ active, checkFormLoading, onPress }: Props) {
  const { t } = useTranslation();
  const { shadow } = useTheme();

  return (
    <Bar style={{ boxShadow: shadow.shadow4px }}>
      <SimpleButton
        type="primary"
        text={t('next')}
        isActive={active && !checkFormLoading}
        loading={checkFormLoading}
        onPress={onPress}
        testID="adForm-next-button"
      />
    </Bar>
  );
}

const Bar = styled.View`
  position: absolute;
  bottom: 0;
  width: 100%;
  height: 85px;
  padding: 16px;
  background-color: ${({ theme }) => theme.colors.bottomMenuBackground};
`;
