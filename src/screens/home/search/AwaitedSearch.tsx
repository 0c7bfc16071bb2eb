import type { AwaitingProps } from '@/components/later';
import ErrorPage from '@/components/states/ErrorPage';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import CustomModal from '@/components/windows/CustomModal';

type Props = AwaitingProps & { setVisibility: (isVisible: boolean) => void };

/** Answers a press on the search field whose window is still on its way, or didn't arrive. */
export const AwaitedSearch = ({ error, retry, setVisibility }: Props) => (
  <CustomModal modalVisibility setModalVisibility={setVisibility} withCloseButton>
    {error ? <ErrorPage error={error} refetch={retry} /> : <LoadingIndicator />}
  </CustomModal>
);
