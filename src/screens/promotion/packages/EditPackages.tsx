/*
 * Shows the packages for one advert and lets the seller switch, stop or renew them. The hook holds
 * all the state: the outer component uses its loading results to pick a page, and passes the rest
 * on to the inner one, which only displays it and reports presses. Cards scroll above a fixed
 * panel with the renewal switch and the main button, and the modal for confirming sits beside
 * them.
 */
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import { ButtonRow } from '@/components/buttons/MainButtons';
import SimpleButton from '@/components/buttons/SimpleButton';
import { Column, columnStyle } from '@/components/screen/Column';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { ScreenPressGuard } from '@/components/screen/ScreenPressGuard';
import EmptyPage from '@/components/states/EmptyPage';
import ErrorPage from '@/components/states/ErrorPage';
import { BASIC_PACKAGE_ID } from '@/config/adForm';
import { LateNote } from '@/paidServices/actionQueue/LateNote';
import { PaidLoading } from '@/paidServices/PaidLoading';
import { AutoRenewal } from '@/paidServices/packages/AutoRenewal';
import { Packages } from '@/paidServices/packages/Packages';
import { PackagesConfirmModal } from '@/paidServices/packages/PackagesConfirmModal';
import { useEditPackages } from './useEditPackages';

/** Changes the package of a published advert. */
export function EditPackages() {
  // The four named members decide which page appears. Everything else goes to the choice
  // unchanged.
  const { error, refetch, loading, ad, ...choice } = useEditPackages();

  // The order matters: an error hides the loading state, and the empty page appears only once
  // loading has ended without an advert. The choice is mounted only with an advert, so its id is
  // certain to exist.
  const content = () => {
    if (error) return <ErrorPage error={error} refetch={refetch} />;
    if (loading) return <PaidLoading />;
    return ad ? <PackageChoice {...choice} adId={ad.id} /> : <EmptyPage text="error" />;
  };

  return (
    <SafeAreaViewContainer>
      <Header pageTitle="lift_packages" />
      {content()}
    </SafeAreaViewContainer>
  );
}

/**
 * Derived from the hook, so a member added there becomes a required prop here without a second
 * declaration. The omitted ones are used up by the outer component.
 */
type ChoiceProps = Omit<ReturnType<typeof useEditPackages>, 'error' | 'refetch' | 'loading' | 'ad'> & {
  adId: string;
};

function PackageChoice({
  adId,
  analyticsLocation,
  formattedPackages,
  activePkgId,
  activePkg,
  renew,
  isBusy,
  isLate,
  isRunning,
  isActiveBtn,
  modalVisibility,
  setModalVisibility,
  handleSelectPackage,
  handleSetRenew,
  handleSave,
  handleStopped,
}: ChoiceProps) {
  const { t } = useTranslation();
  const { colors, shadow } = useTheme();
  // A running package comes first: with isRunning the text is "disable" whatever isActiveBtn says.
  // Otherwise an inactive button reads "selected", as there is nothing to change.
  const buttonTitle = isRunning ? 'disable' : isActiveBtn ? 'change_package' : 'selected';

  // While an action is busy, both the renewal switch and the button are blocked, so the choice
  // can't be saved twice. The basic package blocks the switch at all times. The late note stands
  // outside the scrolling cards and stays visible.
  return (
    <ScreenPressGuard isPaid>
      <Cards>
        <Packages
          packages={formattedPackages}
          selectedPackageId={activePkgId}
          onPackageChange={handleSelectPackage}
        />
      </Cards>
      {isLate && <LateNote />}
      <Panel style={{ boxShadow: shadow.shadowInverse4px }}>
        <PanelContent>
          <AutoRenewal
            renew={renew}
            isMultiPackages={formattedPackages.length > 1}
            disabled={activePkgId === BASIC_PACKAGE_ID || isBusy}
            setRenew={handleSetRenew}
          />
          <SaveRow>
            <SimpleButton
              big
              testID="simple-button"
              type={isRunning ? 'secondary' : 'primary'}
              text={t(buttonTitle)}
              isActive={isActiveBtn && !isBusy}
              loading={isBusy}
              onPress={handleSave}
              buttonStyles={{
                borderWidth: 1,
                borderColor: isRunning ? colors.background4 : colors.transparent,
              }}
            />
          </SaveRow>
        </PanelContent>
      </Panel>
      <PackagesConfirmModal
        adId={adId}
        renew={renew}
        modalVisibility={modalVisibility}
        setModalVisibility={setModalVisibility}
        analyticsLocation={analyticsLocation}
        primarySelectedPackage={activePkg}
        onStopped={handleStopped}
      />
    </ScreenPressGuard>
  );
}

/**
 * Fills the space between header and panel, so long lists scroll without pushing the button off
 * the screen. The paddings follow the spread so that they win over equal keys in columnStyle.
 */
const Cards = styled.ScrollView.attrs({
  showsVerticalScrollIndicator: false,
  contentContainerStyle: { ...columnStyle, paddingVertical: 24, paddingHorizontal: 16 },
})`
  flex: 1;
`;

/**
 * The height is fixed, so a further row inside needs a larger value here.
 */
const Panel = styled.View`
  width: 100%;
  height: 145px;
  padding: 8px 0;
  border-top-left-radius: 8px;
  border-top-right-radius: 8px;
  background-color: ${({ theme }) => theme.colors.bottomMenuBackground};
`;

const PanelContent = styled(Column)`
  padding: 0 16px;
`;

/**
 * The negative margin moves the row 4px into the 16px padding on both sides, which leaves 12px to
 * the edge.
 */
const SaveRow = styled(ButtonRow)`
  margin: 8px -4px 0;
`;
