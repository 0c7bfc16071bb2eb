/*
 * Keeps an editable draft of the service addresses and hands it to the app's preferences on save
 * or reset. The other handlers remove stored flags for tooltips and the store review,
 * independently of the draft.
 */
import { useContext, useState } from 'react';
import { Keyboard } from 'react-native';
import { STORE_REVIEW_KEY } from '@/analytics/storeReview';
import { TooltipKeysEnum } from '@/components/onboarding/tooltipConstants';
import { DefaultEndpointsDomains, DomainNamesEnum, type EndpointsDomains } from '@/config/endpointDomains';
import { showAlert } from '@/platform/alert';
import { secureStorage } from '@/platform/secureStorage';
import { phoneStorage } from '@/platform/storage';
import { UserPreferenciesContext } from '@/state/contexts';

const { API_TAVLO, TOPBAR } = DomainNamesEnum;

const removeEndingSymbol = (text: string) => text.replace(/\/$/, '');

export function useForm() {
  const { endpoints, changeAppEndpoints } = useContext(UserPreferenciesContext);
  // The context gives only the starting value; later the draft changes through the setters and
  // applyEndpoints.
  const [draft, setDraft] = useState(endpoints);

  // The draft is set as well, so that the fields show the trimmed or default addresses that were
  // applied.
  const applyEndpoints = (chosen: EndpointsDomains) => {
    setDraft(chosen);
    changeAppEndpoints(chosen);
    Keyboard.dismiss();
  };

  return {
    endpointTavlo: draft[API_TAVLO],
    endpointTopbar: draft[TOPBAR],
    // Each edit makes a new object. The save button compares draft and endpoints by identity, so
    // it turns active even if the text ends up as it was.
    setEndpointTavlo: (text: string) => setDraft({ ...draft, [API_TAVLO]: text }),
    setEndpointTopbar: (text: string) => setDraft({ ...draft, [TOPBAR]: text }),
    onPressSave: () =>
      applyEndpoints({
        [API_TAVLO]: removeEndingSymbol(draft[API_TAVLO]),
        [TOPBAR]: removeEndingSymbol(draft[TOPBAR]),
      }),
    onPressReset: () => applyEndpoints(DefaultEndpointsDomains),
    onPressResetTooltips: async () => {
      try {
        // If the first removal fails, the second is not tried.
        await secureStorage.removeItem(TooltipKeysEnum.SEARCH_CATEGORY);
        await secureStorage.removeItem(TooltipKeysEnum.AD_CREATION);
      } catch {
        // the developer notices a failure, since the tooltip doesn't appear
      }
    },
    onPressResetStoreReview: async () => {
      try {
        await phoneStorage.removeItem(STORE_REVIEW_KEY);
        showAlert('Store review data has been cleared');
      } catch {
        // the missing alert shows that it has failed
      }
    },
    onBlur: () => Keyboard.dismiss(),
    isActiveSaveButton: draft !== endpoints,
  };
}
