/*
 * Shows a warning dialog that is driven by shared state instead of props. `openMessageLink` stores
 * the pressed address and its domain in `setSuspectUrlModalState`, and this component subscribes
 * to that variable and shows the domain. From there the user either closes the dialog or goes on
 * to the browser; both ways end in `closeModal`, which resets the state.
 */
import { useReactiveVar } from '@apollo/client';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import SimpleButton from '@/components/buttons/SimpleButton';
import { Body1 } from '@/components/text/Typography';
import CustomModal from '@/components/windows/CustomModal';
import { currentLanguage, Languages } from '@/i18n/i18n';
import { pressableByKeyboard } from '@/platform/keyboard';
import { settings } from '@/platform/settings';
import { openExternal } from '@/routes/openExternal';
import { setSuspectUrlModalState } from '@/state/chat';

/**
 * Translation keys that also serve as React keys in the list, so they must stay unique.
 */
const warnings = [
  'do_not_enter_bank_card',
  'do_not_enter_password',
  'do_not_enter_phone_number',
  'files_you_can_open',
] as const;

/**
 * Russian has its own page; any other language gets the Romanian one.
 */
const openSafetyAdvice = () => {
  const page = currentLanguage() === Languages.ru ? '/ru/bezopasnosti' : '/ro/siguranta';
  openExternal(settings.SITE_URL + page);
};

/**
 * Ignores arguments, so as `setModalVisibility` it closes the dialog whatever value it is called
 * with. Being defined outside the component, it can also be the effect's cleanup without a
 * dependency.
 */
const closeModal = () => {
  setSuspectUrlModalState({ visibility: false, url: '', domain: '' });
};

/** Warns the user before the browser opens a link that the chat service considers suspicious. */
export function SuspectUrlModal() {
  const { t } = useTranslation();
  const { visibility, url, domain } = useReactiveVar(setSuspectUrlModalState);

  // otherwise the next conversation would show this warning
  useEffect(() => closeModal, []);

  const openLink = () => {
    // `url` is the value from this render, so the reset that follows doesn't change the address
    // being opened.
    openExternal(url);
    closeModal();
  };

  return (
    <CustomModal modalVisibility={visibility} setModalVisibility={closeModal}>
      <Title weight="bold">{t('link_to_suspicious_site')}</Title>
      <Advice>
        <Line>
          {t('link_address')}
          <Line weight="medium">{domain}</Line>
        </Line>
        <Line>{t('cannot_check_content')}</Line>
        <Line>{t('can_be_safe')}</Line>
        {warnings.map((warning) => (
          <Line key={warning}>• {t(warning)}</Line>
        ))}
        <Line>
          {t('learn_more_about_safety')}
          <Link {...pressableByKeyboard} role="link" onPress={openSafetyAdvice} testID="go-to-link">
            {t('here')}
          </Link>
          .
        </Line>
      </Advice>
      <Buttons>
        <SimpleButton type="primary" text={t('do_not_take_risks')} onPress={closeModal} />
        <SimpleButton type="secondary" text={t('follow_the_link_anyway')} onPress={openLink} />
      </Buttons>
    </CustomModal>
  );
}

const Title = styled(Body1)`
  padding: 24px 16px 0;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

/**
 * May shrink but not grow: in a low window the advice scrolls while the buttons keep their height,
 * and in a high one it takes no more room than its text.
 */
const Advice = styled.ScrollView`
  flex-grow: 0;
  flex-shrink: 1;
  margin: 12px 16px;
`;

const Line = styled(Body1)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Link = styled(Body1)`
  color: ${({ theme }) => theme.colors.blue};
`;

const Buttons = styled.View`
  height: 88px;
  gap: 8px;
  padding: 0 12px;
`;
