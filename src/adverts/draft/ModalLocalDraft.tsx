/*
 * Asks whether to continue an unfinished advert, naming its category, and offers two buttons side
 * by side. It neither reads nor deletes the draft and can't close itself: a press only calls
 * startOver or comeBack, and the rest is up to whoever shows it.
 */
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Button from '@/components/buttons/Button';
import { Body1, Subtitle1 } from '@/components/text/Typography';

/**
 * The category name is shown as given, between quotes, since only the text before it is translated
 * here.
 */
type Props = { categoryName: string; startOver: () => void; comeBack: () => void };

export function ModalLocalDraft({ categoryName, startOver, comeBack }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();

  return (
    <Column>
      <Title weight="bold">{t('return_to_draft')}</Title>
      <Description>
        {t('already_started_creating_ad')} "{categoryName}"
      </Description>
      <Row>
        <Choice
          text={t('start_over')}
          textColor={colors.blue}
          backgroundColor={colors.cardBackground}
          onPress={startOver}
        />
        <Choice text={t('yes_come_back')} backgroundColor={colors.blue} onPress={comeBack} />
      </Row>
    </Column>
  );
}

const Column = styled.View`
  width: 100%;
  align-items: center;
  padding: 24px 16px 0;
`;

const Title = styled(Subtitle1)`
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Description = styled(Body1)`
  margin: 8px 0 16px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Row = styled.View`
  width: 100%;
  flex-direction: row;
  gap: 8px;
`;

/**
 * Both buttons get an equal share: a row of 328 less the gap of 8 gives 160 each.
 */
const Choice = styled(Button)`
  flex: 1;
`;
