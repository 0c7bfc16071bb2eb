/*
 * Lists an advert's features as short texts in a wrapping row, separated by dots.
 * getFeaturesForWideCard picks them by subcategory; each is then turned into a value with its unit
 * or a counted word, and drawn in the order received.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { Caption2 } from '@/components/text/Typography';
import { FEATURES } from '@/config/adverts';
import { type TextKey, textOf } from '@/i18n/textOf';
import { getFeaturesForWideCard } from './getFeaturesForWideCard';
import type { Features } from './listItem';

type WideCardFeaturesProps = { subcategoryId?: string | null; features?: Features | null };

/** Words that follow the value. */
const countedWords: Record<string, TextKey | undefined> = {
  floors: 'floors',
  [FEATURES.REAL_ESTATE_ROOMS]: 'rooms',
};

export function WideCardFeatures({ subcategoryId, features }: WideCardFeaturesProps) {
  const { t } = useTranslation();
  if (!features) return null;

  // Each picked object may hold several features, so flatMap merges their entries into one list of
  // key and value pairs.
  const texts = getFeaturesForWideCard(subcategoryId, features)
    .flatMap(Object.entries)
    .map(([key, { value, unit }]) => {
      const word = countedWords[key];
      const counted = word ? t(word, { count: Number(value), postProcess: 'interval' }) : '';
      // The value goes through textOf because it may be a text key rather than a number. A value
      // of 3 for rooms gives "3 " plus the word for three; 80 with the unit "m²" gives "80 m²".
      // With neither unit nor word, trimEnd removes the leftover space.
      return `${textOf(t, String(value))} ${unit ?? ''}${counted}`.trimEnd();
    });

  return (
    <Row>
      {texts.map((text, i) => (
        <Feature key={text}>
          {i > 0 && <Dot />}
          <Text testID="wide-card-feature">{text}</Text>
        </Feature>
      ))}
    </Row>
  );
}

const Row = styled.View`
  flex-flow: row wrap;
  margin-top: 4px;
`;

/**
 * The dot belongs to the feature after it, so the two move to the next line together.
 */
const Feature = styled.View`
  flex-flow: row wrap;
  align-items: center;
  margin-bottom: 8px;
`;

const Dot = styled.View`
  width: 3px;
  height: 3px;
  margin: 0 5px 3px;
  border-radius: 1.5px;
  background-color: ${({ theme }) => theme.colors.labelColor2};
`;

const Text = styled(Caption2)`
  color: ${({ theme }) => theme.colors.labelColor2};
`;
