import { UniqTestIdEnum } from '@/components/testIds';
import { setPromoteVar } from '@/state/paidServices';
import { PromoteButton } from './PromoteButton';

type AdPromoteProps = {
  verticalAd?: boolean;
  /** Opens the advert's actions, which then show only promotion. */
  onPress?: () => void;
};

export function AdPromote({ verticalAd, onPress }: AdPromoteProps) {
  const promote = () => {
    setPromoteVar(true);
    onPress?.();
  };

  return (
    <PromoteButton verticalAd={verticalAd} onPress={promote} testID={UniqTestIdEnum.PROMOTE_AD.CLICK_BTN} />
  );
}
