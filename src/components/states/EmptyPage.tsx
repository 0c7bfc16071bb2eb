/*
 * Shows an icon with a short message below it, in the middle of the free space. The message has
 * the role `status`, and its text goes through `textOf` with the current translation function.
 */
import { useTranslation } from 'react-i18next';
import type { DimensionValue } from 'react-native';
import styled from 'styled-components/native';
import { textOf } from '@/i18n/textOf';
import EmptyIcon from '../labels/EmptyIcon';
import { Subtitle1 } from '../text/Typography';

type Props = {
  /** A translation key, or a text that is shown as it stands. */
  text?: string;
  /**
   * Longer messages wrap at this width. A number is in px, a string can be a percentage.
   */
  maxWidth?: DimensionValue;
};

export default function EmptyPage({ text = '', maxWidth = 150 }: Props) {
  const { t } = useTranslation();

  return (
    <Page testID="empty-page-component">
      <EmptyIcon />
      <Message role="status" style={{ maxWidth }}>
        {textOf(t, text)}
      </Message>
    </Page>
  );
}

/**
 * The padding at the top moves the centred content down by half of it, 25 px.
 */
const Page = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
  padding-top: 50px;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;

const Message = styled(Subtitle1)`
  margin-top: 30px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor2};
`;
