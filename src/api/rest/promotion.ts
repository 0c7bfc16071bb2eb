/** The coloured badge of a promoted advert. */
export type AdPromotion = {
  background: { color: string | null; type: string | null } | null;
  icon: string | null;
  textColor: string | null;
  title: string | null;
};

export const PROMOTION_SELECTION = `
  promotion {
    background {
      color
      type
    }
    icon
    textColor: text_color
    title
  }
`;
