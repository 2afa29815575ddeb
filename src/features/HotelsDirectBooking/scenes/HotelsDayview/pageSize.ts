/** Hotels that a request asks for. The back end counts its points of interest by these pages too. */
export const PAGE_SIZE = 15;
