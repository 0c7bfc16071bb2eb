/*
 * Shows a confirmation line for the action that has just succeeded. The action comes from the
 * reactive variable `setTrackingAdSuccess`, which React calls without arguments as the state's
 * initializer, so it is read and not changed. `lines` then turns it into a text key.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Subtitle1 } from '@/components/text/Typography';
import { TrackingAdSuccessFrom } from '@/config/adForm';
import { setTrackingAdSuccess } from '@/state/paidServices';

const {
  CREATE,
  EDIT,
  REPUBLISH,
  BOOSTER,
  PACKAGE_UPDATED_SUCCESSFULLY,
  CREATE_AUTOREBUBLICATOR,
  EDIT_AUTOREBUBLICATOR,
  REPUBLISH_AUTOREBUBLICATOR,
} = TrackingAdSuccessFrom;

/**
 * The three actions with automatic republication share one text. An action without an entry here
 * has no message.
 */
const lines = {
  [CREATE]: 'success_add_ad_Tavlo',
  [EDIT]: 'success_ad_edit',
  [REPUBLISH]: 'republication_activate',
  [BOOSTER]: 'booster_success',
  [PACKAGE_UPDATED_SUCCESSFULLY]: 'package_updated_successfully',
  [CREATE_AUTOREBUBLICATOR]: 'auto_republication_success',
  [EDIT_AUTOREBUBLICATOR]: 'auto_republication_success',
  [REPUBLISH_AUTOREBUBLICATOR]: 'auto_republication_success',
} as const;

/** The text key of the success message, by the action that has succeeded. */
const getAdvertiseServicesKeyword = (from: TrackingAdSuccessFrom | null) =>
  from && from in lines ? lines[from as keyof typeof lines] : undefined;

/** Tells what has just succeeded, above the next offer. */
export function SuccessLine() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // read once: a later success belongs to another screen
  const [from] = useState(setTrackingAdSuccess);
  // Undefined when no action is recorded or it has no entry in `lines`; the row then keeps its
  // icon beside an empty text.
  const keyword = getAdvertiseServicesKeyword(from);

  return (
    <>
      <Row>
        <Icon name="confirm" size={22} color={colors.green} />
        <Text role="status">{keyword && t(keyword)}</Text>
      </Row>
      <Separator />
    </>
  );
}

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  gap: 8px;
`;

/**
 * React Native doesn't shrink items by default, so without this a long message would run out of
 * the row instead of wrapping.
 */
const Text = styled(Subtitle1)`
  flex-shrink: 1;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Separator = styled.View`
  height: 1px;
  margin-top: 16px;
  background-color: ${({ theme }) => theme.colors.separator};
`;
