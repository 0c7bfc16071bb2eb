/*
 * Shows a failure as a page with a title, a description if there are words for it, and a retry
 * button if there is a `refetch`. A retry starts from the button or by pulling the page down; both
 * go through `repeat`, which remembers the source to show the right spinner and counts the retries
 * that have ended. That count triggers the announcement for screen readers. New errors arrive
 * through the `error` prop, not from the rejected promise.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import { useRetry } from '@/hooks/useRetry';
import { serviceWords } from '@/i18n/getErrorMessageUser';
import { announce, failureTitleRole } from '@/platform/announce';
import { isOffline } from '@/platform/fetch';
import SimpleButton from '../buttons/SimpleButton';
import Icon from '../Icon';
import { PageBackgroundScrollView } from '../screen/PageBackgroundScrollView';
import { RefreshControl } from '../screen/RefreshControl';
import { UniqTestIdEnum } from '../testIds';
import { Body1, Subtitle2 } from '../text/Typography';

type Props = {
  /** Leave it out if it says nothing to the user. */
  error?: { message: string; networkError?: object | null };
  /**
   * May reject: the page ignores the rejection. Without it there is no button.
   */
  refetch?: () => Promise<unknown>;
  mt?: number;
  /**
   * Shows the button's spinner also when no retry was started here.
   */
  loading?: boolean;
};

/** Milliseconds. After a successful retry this page is unmounted by then. */
const TIME_TO_UNMOUNT = 300;

export default function ErrorPage({ error, refetch, mt, loading }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const [repeatedBy, setRepeatedBy] = useState<'button' | 'pull'>();
  // A counter, not a flag: each retry that ends changes it, and so starts the effect below again.
  const [repeats, setRepeats] = useState(0);
  const isNetworkFailure = isOffline(error);
  const title = t(isNetworkFailure ? 'no_network' : 'error');
  const words = error && serviceWords(error);
  // Stays empty without an error or without words for it. The description is then left out.
  const description = isNetworkFailure ? t('network_failed') : words && t('error_happened') + words;

  const repeat = async (by: 'button' | 'pull') => {
    // Pulling the page down ends here if there is nothing to fetch.
    if (!refetch) return;
    setRepeatedBy(by);
    // the screen passes the new error as a prop
    await refetch().catch(() => {});
    // This is reached after a failure too, because the rejection was caught above. Otherwise the
    // spinner would go on.
    setRepeatedBy(undefined);
    setRepeats((ended) => ended + 1);
  };

  // screen readers don't announce an unchanged text, so a retry that failed again is announced here
  useEffect(() => {
    // Zero means that no retry has ended yet, so the first display isn't announced from here.
    if (!repeats) return;
    const timer = setTimeout(() => announce(title), TIME_TO_UNMOUNT);
    // If the retry succeeded and the page is unmounted within the 300 ms, this stops the
    // announcement of an error that is gone.
    return () => clearTimeout(timer);
  }, [repeats, title]);

  // The hook gets a function that swallows rejections, or `undefined` without `refetch`.
  useRetry(!!error, refetch && (() => refetch().catch(() => {})));

  return (
    <Page
      testID="error-component"
      style={{ marginTop: mt || 0 }}
      refreshControl={
        <RefreshControl
          refreshing={repeatedBy === 'pull'}
          onRefresh={() => repeat('pull')}
          tintColor={colors.labelColor1}
        />
      }
    >
      <Icon name="warning" size={40} color={colors.red} />
      <Title role="alert">
        <Subtitle2 role={failureTitleRole} weight="medium">
          {title}
        </Subtitle2>
      </Title>
      {!!description && <Description role="alert">{description}</Description>}
      {refetch && (
        <Actions style={{ marginTop: description ? 0 : 16 }}>
          <SimpleButton
            type="light"
            text={t('repeat')}
            loading={loading || repeatedBy === 'button'}
            onPress={() => repeat('button')}
            testID={UniqTestIdEnum.ERROR_PAGE.REPEAT_BUTTON}
          />
        </Actions>
      )}
    </Page>
  );
}

/**
 * With `flexGrow` the content fills the page, so it can be centred, and can still become higher
 * than the page and scroll.
 */
const Page = styled(PageBackgroundScrollView).attrs({
  contentContainerStyle: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 14,
    paddingTop: 40,
  },
})``;

const Title = styled(Subtitle2)`
  margin-top: 10px;
  color: ${({ theme }) => theme.colors.red};
`;

/**
 * Its lower margin is the gap above the button. Without a description, `Actions` gets the same 16
 * px as its own margin.
 */
const Description = styled(Body1)`
  max-width: 300px;
  margin: 16px 0;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Actions = styled.View`
  width: 100%;
  height: 40px;
`;
