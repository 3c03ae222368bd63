import {useSelector} from 'react-redux';
import type {RootState} from '@/state/root';
import {ProgressBar, type ProgressBarProps} from './ProgressBar';

/** The progress bar of the requests that the client is waiting for. */
export function ProgressBarFetching(props: Omit<ProgressBarProps, 'progressing'>) {
  const fetching = useSelector((state: RootState) => state.progress.fetching);
  return <ProgressBar {...props} progressing={fetching} />;
}
