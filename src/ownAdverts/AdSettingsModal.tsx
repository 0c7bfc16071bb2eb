/*
 * Renders the visible rows from `useAdModalSettingsProps` in a scrolling window and wires each to
 * the `actionCb` that the hook attached to it. `menu.items` also holds the rows that don't apply,
 * so the filter here is what keeps them off the screen. Two more windows sit inside the first: the
 * question before hiding or deleting, and the offer of automatic republication. State in the hook
 * opens both, so pressing a row changes that state and the next render shows the window.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import ConfirmModal from '@/components/windows/ConfirmModal';
import CustomModal from '@/components/windows/CustomModal';
import { textOf } from '@/i18n/textOf';
import { AutoRepublicationConnectModal } from './AutoRepublicationConnectModal';
import { getServicesAlertInfoTexts } from './getServicesAlertInfoTexts';
import { ModalItem } from './ModalItem';
import { paidServicesOf } from './menuAdvert';
import { RightBadge } from './RightBadge';
import { type AdSettingsModalProps, useAdModalSettingsProps } from './useAdModalSettingsProps';

/**
 * The menu of actions for one or several own adverts. Mount it only while it is open, since it keeps state. Put the ids
 * of the adverts into `adsMultiActionIds` before.
 */
export function AdSettingsModal(props: AdSettingsModalProps) {
  const { t } = useTranslation();
  const { visibility, onClose, ads } = props;
  const menu = useAdModalSettingsProps(props);
  // Rebuilt on every render from the action to confirm and the paid services of all selected
  // adverts, not just the first. If only the second of two adverts has a running service, a
  // booster, `hide` gives `multi_services_hide_withBooster`.
  const { title, description, buttonText, buttonIcon, link } = getServicesAlertInfoTexts({
    type: menu.confirmation.type,
    oneAdIsSelected: ads.length === 1,
    ...paidServicesOf(ads),
  });

  // `action` can be the key because `menuRows` yields no action twice. While a removal runs,
  // `slow_network` replaces the description as soon as the hook reports the request as late.
  return (
    <CustomModal name={t('actions')} modalVisibility={visibility} onCloseAction={onClose} withCloseButton>
      <ScrollView showsVerticalScrollIndicator={false}>
        {menu.items
          .filter(({ visible }) => visible)
          .map(({ action, icon, title: rowTitle, testId, inactive, badge, actionCb }) => (
            <ModalItem
              key={action}
              icon={icon}
              title={textOf(t, rowTitle)}
              testID={testId}
              blured={inactive}
              rightComponent={badge && <RightBadge badge={badge} currentPackage={ads[0]?.package} />}
              onPress={actionCb}
            />
          ))}
      </ScrollView>
      <ConfirmModal
        visibility={menu.confirmation.isOpen}
        setVisibility={menu.cancel}
        onConfirm={menu.handleConfirm}
        loading={menu.isRemoving}
        title={textOf(t, title)}
        text={menu.isRemoving && menu.isLate ? t('slow_network') : textOf(t, description)}
        actionButton={buttonText}
        buttonIcon={buttonIcon}
        link={link}
      />
      <AutoRepublicationConnectModal
        open={menu.showAutoRepublicationConnect}
        onClose={menu.onCloseRepublicationModal}
        onSkip={menu.goToRepublication}
        onTurnOn={menu.handleAutoRepublication}
        updateOnHideIsSelected={menu.hideRepublicationModalAlways}
      />
    </CustomModal>
  );
}
