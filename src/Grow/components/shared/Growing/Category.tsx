import { useActivePrincipalsPerCategory } from '../../../hooks/usePerCategory';
import { JarProductCategory } from '../../../model/records';
import { Base } from './Base';

const messages = {
  titleOriginals: {
    id: 'Grow.components.shared.Growing.Category.titleOriginals',
    defaultMessage: 'Total growing in OG’',
  },
  titlePromos: {
    id: 'Grow.components.shared.Growing.Category.titlePromos',
    defaultMessage: 'Total growing in Promos',
  },
  titleAnniversaries: {
    id: 'Grow.components.shared.Growing.Category.titleAnniversaries',
    defaultMessage: 'Total growing in Anniversaries',
  },
  title: { id: 'Grow.components.shared.Growing.Category.title', defaultMessage: 'Total growing' },
};

const titles = {
  originals: messages.titleOriginals,
  promos: messages.titlePromos,
  anniversaries: messages.titleAnniversaries,
  steps: messages.title,
};

export const Category = ({ category }: { category: JarProductCategory }) => (
  <Base title={titles[category]} value={useActivePrincipalsPerCategory(category).toString()} />
);
