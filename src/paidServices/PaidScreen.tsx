import { type ComponentProps, type ReactNode, type Ref, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { columnStyle } from '@/components/screen/Column';
import { FixedFooterWrapper } from '@/components/screen/FixedFooterWrapper';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { ScreenPressGuard } from '@/components/screen/ScreenPressGuard';
import ErrorPage from '@/components/states/ErrorPage';
import { ErrorText } from '@/components/states/ErrorText';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import { LateNote } from './actionQueue/LateNote';
import { PaidLoading } from './PaidLoading';

export type PaidScreenProps = Pick<ComponentProps<typeof ErrorPage>, 'error' | 'refetch'> & {
  /** A translation key; without one there is no header. */
  title?: string;
  loading?: boolean;
  /** There is no advert to pay for, for example when a link opens the screen without one. */
  isEmpty?: boolean;
  children: ReactNode;
  /** Sums, notices and the button. Pinned to the bottom if there is enough room above it. */
  footer?: ReactNode;
  footerHeight?: number;
  /** The reason why nothing was paid, as the last line of the footer. */
  failure?: string;
  /** The outcome of a pending action takes long. See `useActionQueue`. */
  isLate?: boolean;
  scrollRef?: Ref<ScrollView>;
};

/**
 * The least height in pixels above a pinned footer. On a phone in landscape a pinned footer would hide what is paid
 * for, so it follows the content instead.
 */
const MIN_CONTENT_HEIGHT = 200;

/**
 * The frame of every paid screen: header, loading and error states, and footer. It ignores the second half of a double
 * press, since each step of a paid flow has its button at the same place.
 */
export function PaidScreen({
  title,
  loading = false,
  error,
  refetch,
  isEmpty = false,
  children,
  footer,
  footerHeight,
  failure,
  isLate = false,
  scrollRef,
}: PaidScreenProps) {
  const [pinnedHeight, setPinnedHeight] = useState(0);
  const [heightWithoutMessage, setHeightWithoutMessage] = useState(0);
  const { bottom } = useSafeAreaInsets();
  // an error message must not unpin the button that was just pressed
  const isPinned = useDimensionScreen().height - heightWithoutMessage >= MIN_CONTENT_HEIGHT;
  const message = (isLate || !!failure) && (
    <>
      {isLate && <LateNote />}
      {!!failure && <Failure>{failure}</Failure>}
    </>
  );

  const saveFooterHeight = (height: number) => {
    setPinnedHeight(height);
    if (!message) setHeightWithoutMessage(height);
  };

  const content = () => {
    if (loading) return <PaidLoading isLate={isLate} />;
    if (error || isEmpty) return <ErrorPage error={error} refetch={refetch} />;
    return (
      <ScreenPressGuard isPaid>
        <Content
          ref={scrollRef}
          contentContainerStyle={{
            ...columnStyle,
            flexGrow: 1,
            paddingHorizontal: 16,
            paddingBottom: (footer && isPinned ? pinnedHeight : bottom) + 16,
          }}
          keyboardShouldPersistTaps="handled"
        >
          {children}
          {footer && !isPinned && <End>{footer}</End>}
        </Content>
        {footer && !isPinned && message && <View style={{ paddingBottom: bottom }}>{message}</View>}
        {isPinned && footer && (
          <FixedFooterWrapper minHeight={footerHeight} onHeight={saveFooterHeight}>
            {footer}
            {message}
          </FixedFooterWrapper>
        )}
      </ScreenPressGuard>
    );
  };

  return (
    <SafeAreaViewContainer>
      <Page>
        {title && <Header pageTitle={title} withBack />}
        {content()}
      </Page>
    </SafeAreaViewContainer>
  );
}

const Page = styled.View`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;

const Content = styled.ScrollView.attrs({ showsVerticalScrollIndicator: false })`
  flex: 1;
`;

const End = styled.View`
  margin-top: auto;
  padding-top: 16px;
`;

const Failure = styled(ErrorText)`
  margin: 0 0 8px;
`;
