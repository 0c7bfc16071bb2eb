/*
 * Joins three parts into translation keys: one or several adverts, the action, and the paid
 * services concerned. The title and description come back as keys, which the caller translates.
 */
import type { IconName } from '@/components/iconName';
import type { TextKey } from '@/i18n/textOf';

export type ConfirmedAction = 'hide' | 'delete';

type Options = {
  type: ConfirmedAction;
  oneAdIsSelected: boolean;
  packageIsActive: boolean;
  boosterIsActive: boolean;
  labelOrFrameIsActive: boolean;
};

/** The texts of the question before adverts are hidden or deleted. They say what happens to paid services. */
export function getServicesAlertInfoTexts({
  type,
  oneAdIsSelected,
  packageIsActive,
  boosterIsActive,
  labelOrFrameIsActive,
}: Options) {
  // `as const` keeps the literal type, so the compiler can check the joined description against
  // `TextKey`.
  const title = `${oneAdIsSelected ? 'services' : 'multi_services'}_${type}` as const;
  // The first match wins, so a package outranks the rest: package and booster give `withPackage`.
  // The link is chosen apart from this and still appears in that case.
  const touched = () => {
    if (packageIsActive) return 'withPackage';
    if (boosterIsActive && labelOrFrameIsActive) return 'withAllFunctions';
    if (boosterIsActive) return 'withBooster';
    return labelOrFrameIsActive ? 'withLabelFrame' : 'without_active';
  };

  const buttonIcon: IconName = type === 'hide' ? 'eye_hidden' : 'trash';

  return {
    title,
    description: `${title}_${touched()}` satisfies TextKey,
    buttonText: type,
    buttonIcon,
    link: boosterIsActive && !labelOrFrameIsActive ? ('booster_link' as const) : undefined,
  };
}
