/*
 * Draws the components of the paid screens with sample data, so that their look can be checked
 * without a purchase. One set of props feeds both cards, which differ in `isAvailable` and the
 * icon.
 */
import { useTranslation } from 'react-i18next';
import { Case } from '@/components/gallery/Case';
import PackageLabel from '@/components/labels/PackageLabel';
import { useOpenRow } from '@/components/rows/SwipedRow';
import { ConfirmAdCard } from './ConfirmAdCard';
import { GreenInfoList } from './GreenInfoList';
import { leiText } from './money';
import { NotEnoughMoneyWarning } from './NotEnoughMoneyWarning';

function Cases() {
  const { t } = useTranslation();
  const openRow = useOpenRow();
  // Both cards get the same rows, but the one with `isAvailable` false leaves them out and shows
  // `blockedText`.
  const card = {
    title: 'Dacia Sandero Stepway, primul proprietar, două rînduri de roți',
    date: '18 decembrie',
    rows: [
      { title: t('category'), value: 'Transport' },
      { title: t('price_per_day'), value: leiText(t, 5) },
    ],
    blockedText: t('not_active'),
    openRow,
    // Does nothing, so a card stays in its place after its delete button is pressed.
    onPressDelete: () => {},
  };

  return (
    <>
      <Case name="card: swipe it to the left">
        <ConfirmAdCard {...card} isAvailable />
      </Case>
      <Case name="card of an advert with a package">
        <ConfirmAdCard {...card} isAvailable={false} BlockedIcon={<PackageLabel packageTitle="plus" />} />
      </Case>
      <Case name="what the wallet lacks">
        <NotEnoughMoneyWarning debt={12.3} />
      </Case>
      <Case name="what a service brings">
        <GreenInfoList list={[t('booster_key_one'), t('booster_key_two'), t('booster_key_three')]} />
      </Case>
    </>
  );
}

export const entry = { title: 'Paid services', Cases };
