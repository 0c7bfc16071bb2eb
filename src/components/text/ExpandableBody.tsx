import { type ComponentType, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type TextProps, useWindowDimensions } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { openUrl } from '@/platform/links';
import { reportTextLines } from '@/platform/textLines';
import Icon from '../Icon';
import { Pressable } from '../Pressable';
import { Body2 } from './Typography';
import { shortenMiddle, splitWebAddresses } from './webAddresses';

type ExpandableBodyProps = {
  descriptionText?: string | null;
  minNumberOfLines: number;
  DescriptionWrapper: ComponentType<TextProps & { isLink?: boolean }>;
  alignCenter?: boolean;
};

/** How many characters of an address fit on one line, on average. */
const addressLength = (windowWidth: number) => Math.max(24, Math.floor((windowWidth - 32) / 8));

/** A long text, collapsed to a few lines. Give each text its own `key`, since the lines are counted only once. */
export function ExpandableBody({
  descriptionText,
  minNumberOfLines,
  DescriptionWrapper,
  alignCenter = false,
}: ExpandableBodyProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { width } = useWindowDimensions();
  // expanded at first: a collapsed text doesn't report its full number of lines
  const [isExpanded, setIsExpanded] = useState(true);
  const [lineCount, setLineCount] = useState(0);
  const isMeasured = useRef(false);

  if (!descriptionText) return null;

  const measure = (lines: number) => {
    if (isMeasured.current) return;
    isMeasured.current = true;
    if (!lines) return;
    setLineCount(lines);
    setIsExpanded(false);
  };

  return (
    <Block $alignCenter={alignCenter}>
      <DescriptionWrapper
        selectable
        numberOfLines={isExpanded ? undefined : minNumberOfLines}
        {...reportTextLines(measure)}
      >
        {splitWebAddresses(descriptionText).map(({ text, isLink }, position) =>
          isLink ? (
            <DescriptionWrapper
              key={position}
              isLink
              selectable
              numberOfLines={1}
              ellipsizeMode="middle"
              role="link"
              onPress={() => openUrl(`https://${text}`)}
            >
              {shortenMiddle(text, addressLength(width))}
            </DescriptionWrapper>
          ) : (
            text
          ),
        )}
      </DescriptionWrapper>
      {lineCount > minNumberOfLines && (
        <Toggle
          aria-expanded={isExpanded}
          $alignCenter={alignCenter}
          onPress={() => setIsExpanded(!isExpanded)}
        >
          <ToggleText>{t(isExpanded ? 'collapse' : 'read_more')}</ToggleText>
          <Icon name={isExpanded ? 'arow_up_2p' : 'arow_down_2p'} size={20} color={colors.pressableDark} />
        </Toggle>
      )}
    </Block>
  );
}

const Block = styled.View<{ $alignCenter: boolean }>`
  max-width: 100%;
  align-items: ${({ $alignCenter }) => ($alignCenter ? 'center' : 'flex-start')};
  margin-top: 20px;
`;

const Toggle = styled(Pressable)<{ $alignCenter: boolean }>`
  flex-direction: row;
  align-items: center;
  justify-content: ${({ $alignCenter }) => ($alignCenter ? 'center' : 'flex-start')};
  min-width: 130px;
  padding: 10px 0;
`;

const ToggleText = styled(Body2)`
  margin-right: 6px;
  color: ${({ theme }) => theme.colors.blue};
`;
