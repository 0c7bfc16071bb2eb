import type { PlaceholderProps } from '@/components/lazyPart';
import ErrorPage from '@/components/states/ErrorPage';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import CustomModal from '@/components/windows/CustomModal';

type Props = PlaceholderProps & { setVisibility: (isVisible: boolean) => void };

/** Shown after a press on the search field while the lazy-loaded search window is loading, or if that has failed. */
export const SearchFallback = ({ error, retry, setVisibility }: Props) => (
  <CustomModal modalVisibility setModalVisibility={setVisibility} withCloseButton>
    {error ? <ErrorPage error={error} refetch={retry} /> : <LoadingIndicator />}
  </CustomModal>
);
