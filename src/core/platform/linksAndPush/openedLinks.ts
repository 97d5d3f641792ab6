type OpenedLink = { params?: Record<string, unknown> };

export type LinkHandlers = {
  onOpenStart?: (event: unknown) => void;
  onOpenComplete: (link: OpenedLink) => void;
};

/* In the browser the page's own address says which link was opened. */

export const getLinkPrefixes = (): string[] => [];

export const platformBranchSubscribe = (_handlers: LinkHandlers) => () => {};
