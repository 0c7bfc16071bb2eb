/*
 * Wraps the promote button so that a press switches the shared promotion flag on before the
 * advert's actions open.
 */
import { UniqTestIdEnum } from '@/components/testIds';
import { setPromoteVar } from '@/state/paidServices';
import { PromoteButton } from './PromoteButton';

type AdPromoteProps = {
  title?: string | null;
  verticalAd?: boolean;
  /** Opens the advert's actions, which then show only promotion. */
  onPress?: () => void;
};

export function AdPromote({ title, verticalAd, onPress }: AdPromoteProps) {
  const promote = () => {
    // Set before `onPress`, so that the actions it opens find the flag already on.
    setPromoteVar(true);
    onPress?.();
  };

  return (
    <PromoteButton
      title={title}
      verticalAd={verticalAd}
      onPress={promote}
      testID={UniqTestIdEnum.PROMOTE_AD.CLICK_BTN}
    />
  );
}
