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
  /** There is nothing to pay for, as when the screen is opened by its name alone. */
  isEmpty?: boolean;
  children: ReactNode;
  /** Sums, notices and the button: pinned to the bottom where the content still has room above it. */
  footer?: ReactNode;
  footerHeight?: number;
  /** Why nothing was paid: the last line of the footer. */
  failure?: string;
  /** The answer to a pending action takes long: `useActionQueue`. */
  isLate?: boolean;
  scrollRef?: Ref<ScrollView>;
};

/**
 * Less than this above a pinned footer, as on a phone that lies on its side, would hide what is paid for, and maybe the
 * sum: then it ends the content.
 */
const LEAST_ROOM = 200;

/**
 * The frame of every paid screen: header, its three states, and a footer that stays in sight. Here the second half of a
 * double press does nothing: the buttons of the steps that lead to a payment lie under the same finger, which may be
 * pressing again because the prices take their time.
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
  const [room, setRoom] = useState(0);
  const [roomWithoutNews, setRoomWithoutNews] = useState(0);
  const { bottom } = useSafeAreaInsets();
  // a failure mustn't take the button away that was just pressed
  const isPinned = useDimensionScreen().height - roomWithoutNews >= LEAST_ROOM;
  const news = (isLate || !!failure) && (
    <>
      {isLate && <LateNote />}
      {!!failure && <Failure>{failure}</Failure>}
    </>
  );

  const noteRoom = (height: number) => {
    setRoom(height);
    if (!news) setRoomWithoutNews(height);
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
            paddingBottom: (footer && isPinned ? room : bottom) + 16,
          }}
          keyboardShouldPersistTaps="handled"
        >
          {children}
          {footer && !isPinned && <End>{footer}</End>}
        </Content>
        {footer && !isPinned && news && <View style={{ paddingBottom: bottom }}>{news}</View>}
        {isPinned && footer && (
          <FixedFooterWrapper minHeight={footerHeight} onHeight={noteRoom}>
            {footer}
            {news}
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
