/*
 * Builds the contact buttons from the advert and returns the phone handler separately for use in
 * other places. Both ways of contact record an analytics event first and then open a route.
 * Calling needs no account, while writing passes through requireSignIn.
 */
import { requireSignIn } from '@/account/requireSignIn';
import { addAnalyticsEvent } from '@/analytics/analytics';
import { AnalyticsActionsEnum, AnalyticsEventsEnum, AnalyticsLocationsEnum } from '@/analytics/events';
import { addPersistAnalyticsCreationAdData } from '@/analytics/funnels';
import type { ContactButton } from '@/components/buttons/Buttons';
import { avatarUri } from '@/config/pictures';
import { ScreenNamesEnum } from '@/config/screenNames';
import { openRoute } from '@/routes/openRoute';
import type { AdvertPageData } from '../data/useAdViewData';

type Contacts = Pick<
  AdvertPageData,
  | 'id'
  | 'categoryId'
  | 'subcategoryId'
  | 'phoneNumbers'
  | 'contactUserId'
  | 'avatar'
  | 'login'
  | 'title'
  | 'contactsOnlyChat'
  | 'url'
>;

/** The buttons that call the seller or begin a conversation about the advert. */
export function useContactsButtons(advert: Contacts) {
  const subject = {
    ad_id: advert.id,
    category: advert.categoryId,
    subcategory: advert.subcategoryId,
  };

  // Takes the location first and returns the press handler, so each place that offers a call can
  // report its own location. Calling onPressPhone alone records and opens nothing.
  const onPressPhone = (location: AnalyticsLocationsEnum) => () => {
    addPersistAnalyticsCreationAdData(
      AnalyticsEventsEnum.PHONE_CALL_CLICK,
      { ...subject, location, type: 'by_number', action: AnalyticsActionsEnum.START },
      true,
    );
    openRoute(ScreenNamesEnum.PHONES_TO_CALL_MODAL, { phones: advert.phoneNumbers });
  };

  // The event is recorded before the sign-in check, so it counts presses, including those of users
  // who then don't sign in.
  const write = () => {
    addAnalyticsEvent(AnalyticsEventsEnum.MESSAGE_SENT, {
      ...subject,
      location: AnalyticsLocationsEnum.AD_PAGE,
    });
    requireSignIn(() =>
      openRoute(ScreenNamesEnum.MESSAGE_USER, {
        contactUserId: advert.contactUserId,
        userIcon: avatarUri(advert.avatar),
        title: advert.login,
        topic: { topicId: advert.id, topicType: 'ad', topicTitle: advert.title, topicUrl: advert.url },
      }),
    );
  };

  // The part common to both layouts. `as const` keeps the icon's name a literal type instead of a
  // plain string.
  const message = { icon: 'message_2p', iconSize: 20, onPress: write } as const;
  // A seller who takes only messages gets one button across the full width. Otherwise the widths
  // of 74% and 24% leave 2% of the row between the two, and the narrow message button has a label
  // in place of a title.
  const buttons: ContactButton[] = advert.contactsOnlyChat
    ? [{ ...message, title: 'send_message', width: '100%' }]
    : [
        {
          title: 'supportCall',
          icon: 'phone_1',
          iconSize: 20,
          width: '74%',
          onPress: onPressPhone(AnalyticsLocationsEnum.AD_PAGE),
        },
        { ...message, label: 'send_message', width: '24%' },
      ];

  return { onPressPhone, buttons };
}
