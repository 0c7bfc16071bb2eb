/*
 * Shows the content of the dialog for one chosen action: first a question with a cancel and a
 * confirm button, then the outcome with an OK button. `actionTexts` supplies the texts and the
 * icon, and `useModalElements` sends the request. A non-empty `outcome` is what switches between
 * the two views. Confirming leaves the dialog open, so that the user can read how it ended.
 */
import { useTranslation } from 'react-i18next';
import { ActivityIndicator } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import SimpleButton from '@/components/buttons/SimpleButton';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import type { OpenRowRef } from '@/components/rows/SwipedRow';
import { Body1, Body2 } from '@/components/text/Typography';
import { actionTexts, type ChatAction } from './chatActions';
import { useModalElements } from './useModalElements';

type Props = {
  actionType: ChatAction;
  setModalVisibility: (isVisible: boolean) => void;
  prevRef: OpenRowRef;
};

/** Asks for confirmation before removing a conversation or blocking a user, and then shows the result. */
export function ModalElements({ actionType, setModalVisibility, prevRef }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // A failure is an outcome, too. It replaces the question and both buttons, so the user can't
  // confirm again from that view.
  const { outcome, isRunning, confirm } = useModalElements({ actionType, prevRef });
  // The action's type selects the whole set: `unblock` gives the question 'unblock_message', the
  // icon 'lock_2' and the button 'unblock'.
  const { question, icon, button } = actionTexts[actionType.type];
  const close = () => setModalVisibility(false);

  // Question and outcome share one element. In browsers its role 'status' lets screen readers
  // announce the outcome, although the focus is elsewhere.
  return (
    <Content>
      <Message role={outcome ? 'status' : undefined}>{outcome || t(question)}</Message>
      {outcome ? (
        <Ok>
          <SimpleButton type="primary" text={t('ok')} onPress={close} />
        </Ok>
      ) : (
        <Buttons>
          <SimpleButton type="tertiary" text={t('cancel')} onPress={close} />
          <Action onPress={confirm} aria-label={t(button)} aria-busy={isRunning}>
            {isRunning ? (
              <ActivityIndicator accessibilityLabel={t('loading')} color={colors.red} />
            ) : (
              <Icon name={icon} size={22} color={colors.red} />
            )}
            <ActionText weight="medium">{t(button)}</ActionText>
          </Action>
        </Buttons>
      )}
    </Content>
  );
}

const Content = styled.View`
  align-items: center;
  gap: 24px;
  padding: 24px 12px 0;
`;

const Message = styled(Body1)`
  max-width: 300px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Buttons = styled.View`
  flex-direction: row;
  width: 100%;
  height: 40px;
`;

const Ok = styled.View`
  flex-direction: row;
  width: 120px;
  height: 40px;
`;

const Action = styled(Pressable)`
  flex: 1;
  flex-direction: row;
  align-items: center;
  justify-content: center;
  gap: 8px;
  margin: 0 4px;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.colors.background3};
`;

const ActionText = styled(Body2)`
  color: ${({ theme }) => theme.colors.red};
`;
