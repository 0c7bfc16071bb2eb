import { useTranslation } from 'react-i18next';
import styled, { css, useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { Button2 } from '@/components/text/Typography';
import { actionLabel } from '@/i18n/actionLabel';

type PromoteButtonProps = {
  /** The advert's title. */
  title?: string | null;
  onPress: () => void;
  /** At the bottom of a vertical card. */
  verticalAd?: boolean;
  loading?: boolean;
  testID?: string;
};

export function PromoteButton({
  title,
  onPress,
  verticalAd = false,
  loading = false,
  testID,
}: PromoteButtonProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();

  return (
    <Button
      $isVertical={verticalAd}
      role="button"
      aria-label={actionLabel(t('ad_list_promote'), title)}
      disabled={loading}
      onPress={onPress}
      testID={testID}
    >
      {loading ? (
        <LoadingIndicator size="small" color={colors.white} />
      ) : (
        <>
          <Icon name="booster_2" size={24} color={colors.white} />
          <Text weight="medium" numberOfLines={2} $isVertical={verticalAd}>
            {t('ad_list_promote')}
          </Text>
        </>
      )}
    </Button>
  );
}

const atBottom = css`
  position: absolute;
  right: 8px;
  bottom: 12px;
  left: 8px;
`;

const Button = styled.Pressable<{ $isVertical: boolean }>`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  height: 40px;
  margin-top: 5px;
  padding: 0 12px;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.colors.blue};
  ${({ $isVertical }) => $isVertical && atBottom}
`;

const inNarrowCard = css`
  font-size: 12px;
  line-height: 14px;
`;

const Text = styled(Button2)<{ $isVertical: boolean }>`
  flex-shrink: 1;
  margin-left: 8px;
  ${({ $isVertical }) => $isVertical && inNarrowCard}
  color: ${({ theme }) => theme.colors.white};
`;
