import { memo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { Subtitle3 } from '@/components/text/Typography';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import { useRetry } from '@/hooks/useRetry';
import { AdvertisingBanner } from '@/platform/AdvertisingBanner';

const SLOT = { width: 300, height: 250 };

const settings = {
  ...SLOT,
  loadMode: 'automatically',
  sizes: [
    [300, 250],
    [320, 50],
  ],
} as const;

/** A framed banner of the external advertising network. Draws nothing without a zone id. */
export const CustomAdmixerBanner = memo(function CustomAdmixerBanner({ admixerId }: { admixerId: string }) {
  const { t } = useTranslation();
  const { isSmall } = useDimensionScreen();
  const [attempt, setAttempt] = useState(0);
  const [hasFailed, setHasFailed] = useState(false);
  useRetry(hasFailed, () => {
    setHasFailed(false);
    setAttempt(attempt + 1);
  });
  if (!admixerId) return null;

  return (
    <Frame $isSmall={isSmall} testID="advertising-banner">
      <Caption>{t('advertise_ad')}</Caption>
      <Slot>
        <AdvertisingBanner
          key={attempt}
          config={{ ...settings, zoneId: admixerId }}
          title={t('advertise_ad')}
          // keep the empty slot, so that the content below doesn't move
          onFailure={() => setHasFailed(true)}
        />
      </Slot>
    </Frame>
  );
});

// on the narrowest phones the banner reaches into the screen's margins
const Frame = styled.View<{ $isSmall: boolean }>`
  align-items: center;
  margin: 16px ${({ $isSmall }) => ($isSmall ? -12 : 0)}px 30px;
  padding: 16px 0;
  border: 1px solid ${({ theme }) => theme.colors.systemFill1};
  border-radius: 12px;
`;

// interrupts the frame's border
const Caption = styled(Subtitle3)`
  position: absolute;
  top: -11px;
  padding: 0 8px;
  color: ${({ theme }) => theme.colors.labelColor2};
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;

const Slot = styled.View`
  width: ${SLOT.width}px;
  height: ${SLOT.height}px;
  align-items: center;
  justify-content: center;
  overflow: hidden;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.colors.background5};
`;
