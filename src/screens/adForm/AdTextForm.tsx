/*
 * Puts the advert form's screen together from one hook, useAdTestForm, which supplies the field
 * groups, both forms, the draft and the actions. Below the header the screen is in one of three
 * states: loading, failed with a way to fetch again, or the list with its submit bar and
 * onboarding. While the advert is being saved, one flag reaches the header, the list and the
 * button alike.
 */
import { useRef } from 'react';
import type { View } from 'react-native';
import styled from 'styled-components/native';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { ScreenPressGuard } from '@/components/screen/ScreenPressGuard';
import { ModalSheetHost } from '@/components/sheet/ModalSheet';
import ErrorPage from '@/components/states/ErrorPage';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { isOffline } from '@/platform/fetch';
import { AdFormSubmitButton } from './AdFormSubmitButton';
import { FieldTooltipModal } from './FieldTooltipModal';
import { FormHeader } from './FormHeader';
import { FormList } from './FormList';
import { AdFormOnboarding } from './onboarding/AdFormOnboarding';
import { useAdTestForm } from './useAdTestForm';

/** The form of the new or edited advert in `setAdFormVars`. */
export function AdTextForm() {
  const { isEdit, groups, packages, form, packageForm, errors, ...actions } = useAdTestForm();
  const { loading, error, refetch, draft, submit, saveDraftAd, upsertLoading, isLate } = actions;
  // Created here because the list and the onboarding are siblings and must hold the same ref. It
  // is null until a view is attached.
  const multiLangFieldRef = useRef<View>(null);
  // An error counts only once loading is over, so the indicator and the error page are never drawn
  // together.
  const hasFailed = !loading && !!error;
  const isWithoutNetwork = isOffline(error);

  // The submit button is passed as active even when fields are incomplete; only a running save
  // turns it off.
  return (
    <SafeAreaViewContainer>
      <ModalSheetHost>
        <FormHeader
          isEdit={isEdit}
          hasFailed={hasFailed && isWithoutNetwork}
          draft={draft}
          saveDraftAd={saveDraftAd}
          isSaving={upsertLoading}
        />
        {loading && <LoadingIndicator size="small" />}
        {hasFailed && <ErrorPage error={isWithoutNetwork ? error : undefined} refetch={refetch} />}
        {!loading && !hasFailed && (
          <>
            <ScreenPressGuard>
              <FormList
                groups={groups}
                form={form}
                packageForm={packageForm}
                packages={packages}
                errors={errors}
                isSaving={upsertLoading}
                multiLangFieldRef={multiLangFieldRef}
              />
              <Footer>
                <AdFormSubmitButton
                  active
                  checkFormLoading={upsertLoading}
                  isLate={isLate}
                  onPress={submit}
                />
              </Footer>
            </ScreenPressGuard>
            <AdFormOnboarding multiLangFieldRef={multiLangFieldRef} />
          </>
        )}
        <FieldTooltipModal />
      </ModalSheetHost>
    </SafeAreaViewContainer>
  );
}

/**
 * Absolute position takes the footer out of the layout, so it lies over the end of the list and
 * takes no height from it.
 */
const Footer = styled.View`
  position: absolute;
  bottom: 0;
  width: 100%;
  padding: 16px 0;
  background-color: ${({ theme }) => theme.colors.systemFill1};
`;
