/*
 * Draws the form for one saved search, with a name field, two switches and the buttons to cancel
 * or save. The form keeps no values of its own: they come from `sheet` and each change goes back
 * there, so the switches send nothing until `save` is pressed. While the search is inactive, the
 * name and the notifications are locked, but the switch that activates it stays usable.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { FilterItemButton } from '@/components/buttons/FilterItemButton';
import SimpleButton from '@/components/buttons/SimpleButton';
import StyledTextInput from '@/components/forms/StyledTextInput';
import NotificationCard from '@/components/rows/NotificationCard';
import { SheetTextInput } from '@/components/sheet/SheetTextInput';
import { Body2, Subtitle1 } from '@/components/text/Typography';
import { SheetButtons } from './SheetButtons';
import type { useSubscriptionModal } from './useSubscriptionModal';

type Props = { sheet: ReturnType<typeof useSubscriptionModal>; close: () => void };

/**
 * Spaces at the ends count too, since the title is saved as it was typed.
 */
const LONGEST_TITLE = 54;

/** Renames a saved search, or switches it or its notifications off. */
export function EditSubscription({ sheet, close }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // `hasTitleError` has to act in several places at once: it marks the field, shows the warning,
  // turns the save button off and lays a cover over it.
  const { title, hasTitleError, isActive } = sheet;

  return (
    <Rows>
      <Heading role="heading" weight="bold">
        {t('save_subscription')}
      </Heading>
      <TitleRow>
        <StyledTextInput
          as={SheetTextInput}
          value={title}
          onChangeText={sheet.changeTitle}
          onBlur={sheet.leaveTitle}
          maxLength={LONGEST_TITLE}
          editable={isActive}
          aria-label={t('save_subscription')}
          hasError={hasTitleError}
          style={!isActive && { color: colors.labelColor3 }}
        />
      </TitleRow>
      {hasTitleError && <Warning role="alert">{t('subscription_name_error')}</Warning>}
      <FilterItemButton
        title={t('subscription_is_active')}
        switcherValue={isActive}
        switcherAction={sheet.switchActive}
        action={sheet.switchActive}
      />
      <FilterItemButton
        title={t('subscription_push_notifications')}
        switcherValue={sheet.hasNotifications}
        switcherAction={sheet.switchNotifications}
        action={sheet.switchNotifications}
        disabled={!isActive}
        style={{ opacity: isActive ? 1 : 0.5 }}
      />
      {!isActive && <NotificationCard text={t('subscription_inactive_info')} />}
      <SheetButtons>
        <SimpleButton type="secondary" text={t('cancel')} textColor={colors.blue} onPress={close} />
        <Half>
          <SimpleButton
            type="primary"
            text={t('save')}
            isActive={!hasTitleError}
            loading={sheet.isRunning}
            onPress={sheet.save}
          />
          {/* browsers send no press events of disabled buttons, but move the focus away from the field */}
          {hasTitleError && <View style={StyleSheet.absoluteFill} />}
        </Half>
      </SheetButtons>
    </Rows>
  );
}

const Rows = styled.View`
  gap: 16px;
`;

/**
 * Takes the width that the cancel button leaves. It is also the box that the absolute cover fills,
 * so the cover lies over the save button and leaves cancelling possible.
 */
const Half = styled.View`
  flex: 1;
`;

const Heading = styled(Subtitle1)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const TitleRow = styled.View`
  flex-direction: row;
`;

/**
 * The rows are 16 px apart; the negative margin brings the warning to 8 px below the field it
 * belongs to.
 */
const Warning = styled(Body2)`
  margin-top: -8px;
  color: ${({ theme }) => theme.colors.red};
`;
