import { FooterLine } from './FooterLine';

const messages = {
  title: { id: 'Grow.components.shared.ActiveJars.title', defaultMessage: 'Active Jars' },
};

export const ActiveJars = ({ count }: { count?: number }) =>
  count ? <FooterLine title={messages.title}>{count}</FooterLine> : null;
