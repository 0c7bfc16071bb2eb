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
import { AdFormOnboarding } from './funnel/AdFormOnboarding';
import { useAdTestForm } from './useAdTestForm';

/** A new advert, or one that is being changed: which one stands in `setAdFormVars`. */
export function AdTextForm() {
  const { isEdit, groups, packages, form, packageForm, errors, ...actions } = useAdTestForm();
  const { loading, error, refetch, draft, submit, saveDraftAd, upsertLoading, isLate } = actions;
  const multiLangFieldRef = useRef<View>(null);
  const hasFailed = !loading && !!error;
  const isCutOff = isOffline(error);

  return (
    <SafeAreaViewContainer>
      <ModalSheetHost>
        <FormHeader
          isEdit={isEdit}
          hasFailed={hasFailed && isCutOff}
          draft={draft}
          saveDraftAd={saveDraftAd}
          isSaving={upsertLoading}
        />
        {loading && <LoadingIndicator size="small" />}
        {hasFailed && <ErrorPage error={isCutOff ? error : undefined} refetch={refetch} />}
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

const Footer = styled.View`
  position: absolute;
  bottom: 0;
  width: 100%;
  padding: 16px 0;
  background-color: ${({ theme }) => theme.colors.systemFill1};
`;
