/** Phones have no page to put the pixel into; they report to Meta through its app events. */
export const MetaPixel = (_props: { canTrack: boolean }) => null;
