import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { useFrameSize } from 'platform/frame';
import { IconType, rem } from 'src/shared/design';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { EmptyFace, ErrorFace } from 'src/shared/ui/StateFace';

interface Props {
  title: MessageDescriptor;
  description: MessageDescriptor;
  loading: boolean;
  hasFailed: boolean;
  onRetry: () => void;
}

/** Stands in for a list without items: they are on their way, could not be read, or there are none. */
export function ListFace({ title, description, loading, hasFailed, onRetry }: Props) {
  // This height centres it on the screen, below the bars.
  const place = { minHeight: useFrameSize().height - rem(200) };
  if (hasFailed) return <ErrorFace onRetry={onRetry} isRetrying={loading} style={place} />;
  if (loading) return <Loading style={place} />;
  return (
    <EmptyFace
      icon={IconType.LEARN}
      title={<FormattedMessage {...title} />}
      description={<FormattedMessage {...description} />}
      style={place}
    />
  );
}
