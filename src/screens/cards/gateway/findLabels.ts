import type { CardAdvert } from './useAdListItem';

/** The label that the seller has bought, if any. */
export const findLabels = ({ label }: Pick<CardAdvert, 'label'>) =>
  label ? [{ id: Math.random(), title: label.title, background: label.color ?? '' }] : [];
