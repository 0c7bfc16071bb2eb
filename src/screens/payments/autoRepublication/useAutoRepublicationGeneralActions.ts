/*
 * Loads the adverts of the flow with their prices and holds the week being edited, which starts
 * from the first advert's schedule.
 */
import { useState } from 'react';
import { Ad_MultiProductInfoType } from '@/config/schemaTypes';
import { useFlowAdverts } from '@/paidServices/useFlowAdverts';
import { useMultiActionData } from '@/paidServices/useMultiActionData';
import { wholeWeek } from '@/paidServices/weekSchedule';
import {
  defaultBusinessSettings,
  setBusinessAutorepubSettings,
  type WeekSchedule,
} from '@/state/autoRepublication';

export function useAutoRepublicationGeneralActions() {
  const { ids, removeAdvert } = useFlowAdverts();
  const { ads, adsPrices, loading, error, refetch, refresh } = useMultiActionData({
    adsIds: ids,
    productType: Ad_MultiProductInfoType.AdProductInfoTypeAutorepublish,
  });

  // Read from the first advert only once: that advert may be removed on the confirmation, and the edited week has to
  // stay.
  const [week, setWeek] = useState<WeekSchedule>();
  // Setting state during rendering makes React render again at once; the check of `week` ends
  // that. After an error the week stays undefined, so a successful retry can still fill it.
  if (!week && !loading && !error) {
    const [first] = ads;
    const schedule = first?.autoRepublish?.schedule;
    // An advert that has no schedule yet starts from the default week.
    const ownWeek = schedule ? wholeWeek(schedule) : defaultBusinessSettings;
    setWeek(first ? ownWeek : setBusinessAutorepubSettings());
  }

  return { ads, adsPrices, loading, error, refetch, refresh, week, setWeek, removeAdvert };
}
