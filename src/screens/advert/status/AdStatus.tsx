import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { Caption2 } from '@/components/text/Typography';
import { textOf } from '@/i18n/textOf';
import { adStatusTexts } from './adStatusTexts';

/** A red band below the gallery, with the advert's state. */
export function AdStatus(facts: Parameters<typeof adStatusTexts>[0]) {
  const { t } = useTranslation();
  const texts = adStatusTexts(facts);
  if (!texts.length) return null;

  return (
    <Band testID="ad-status">
      {texts.map((key) => (
        <Line key={key}>{textOf(t, key)}</Line>
      ))}
    </Band>
  );
}

/** The band reaches under the gallery, so that it fills the space at the gallery's round corners. */
const OVERLAP = 30;

const Band = styled.View`
  z-index: 1;
  margin: -${OVERLAP}px 0 15px;
  padding: ${OVERLAP + 5}px 16px 8px;
  border-bottom-left-radius: ${({ theme }) => theme.borderRadius16}px;
  border-bottom-right-radius: ${({ theme }) => theme.borderRadius16}px;
  background-color: ${({ theme }) => theme.colors.red};
`;

const Line = styled(Caption2)`
  line-height: 16px;
  color: ${({ theme }) => theme.colors.labelColorWhite};
`;
