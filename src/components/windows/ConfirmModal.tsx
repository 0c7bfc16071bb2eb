/*
 * Asks a question in a `CustomModal` with two buttons. "Cancel" only calls `setVisibility(false)`,
 * while the other button only calls `onConfirm`, so the window can stay open with `loading` set
 * until the caller hides it. A confirming press does nothing once `visibility` is false, for
 * example while the window fades out.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { ScreenNamesEnum } from '@/config/screenNames';
import { type TextKey, textOf } from '@/i18n/textOf';
import { openRoute } from '@/routes/openRoute';
import SimpleButton from '../buttons/SimpleButton';
import type { IconName } from '../iconName';
import { Column } from '../screen/Column';
import { UniqTestIdEnum } from '../testIds';
import { Body1, Body2 } from '../text/Typography';
import CustomModal from './CustomModal';

type Props = {
  visibility: boolean;
  /**
   * Only ever called with `false`. It also comes when another screen opens, even if the modal is
   * already hidden, so it must bear repeated calls.
   */
  setVisibility: (isVisible: boolean) => void;
  /** Doesn't close the modal: the caller does, for example after its request. */
  onConfirm: () => void;
  /**
   * Without it `text` becomes the main line, and no second line is drawn.
   */
  title?: string;
  text?: string;
  actionButton?: TextKey;
  /**
   * The label's key only: the press opens `INFO_WEB_BOOSTER` whatever the label says.
   */
  link?: TextKey;
  /**
   * An empty string doesn't remove the icon: it gives `trash`, like a missing value.
   */
  buttonIcon?: IconName | '';
  loading?: boolean;
};

/** Take it to ask for a confirmation, with the buttons "cancel" and `actionButton`. */
export default function ConfirmModal({
  visibility,
  setVisibility,
  onConfirm,
  title,
  text,
  actionButton,
  link,
  buttonIcon,
  loading,
}: Props) {
  const { t } = useTranslation();

  return (
    <CustomModal
      name={title || text}
      modalVisibility={visibility}
      setModalVisibility={setVisibility}
      hasOwnCloseButton
    >
      <Content>
        <MainLine>{title || text}</MainLine>
        {title && text ? <SecondLine>{text}</SecondLine> : null}
        {link ? (
          <Link role="link" onPress={() => openRoute(ScreenNamesEnum.INFO_WEB_BOOSTER)}>
            {textOf(t, link)}
          </Link>
        ) : null}
        <Buttons>
          <SimpleButton
            type="tertiary"
            text={t('cancel')}
            onPress={() => setVisibility(false)}
            testID={UniqTestIdEnum.MODAL.CLOSE_BUTTON}
          />
          <SimpleButton
            type="secondary"
            text={textOf(t, actionButton || 'remove')}
            icon={buttonIcon || 'trash'}
            loading={loading}
            onPress={() => visibility && onConfirm()}
            testID={UniqTestIdEnum.MODAL.ACTIVATE_BUTTON}
          />
        </Buttons>
      </Content>
    </CustomModal>
  );
}

/**
 * No padding below: the card of `CustomModal` already leaves at least 25 there.
 */
const Content = styled.View`
  padding: 24px 12px 0;
`;

const MainLine = styled(Body1)`
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const SecondLine = styled(Body2)`
  margin-top: 8px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

// the padding enlarges the touch area; the negative margin keeps the lines close
const Link = styled(SecondLine)`
  margin: -4px 0 -12px;
  padding: 12px 0;
  color: ${({ theme }) => theme.colors.blue};
`;

const Buttons = styled(Column)`
  flex-direction: row;
  margin-top: 24px;
`;
