/** Other apps may start this one, but not choose a page: it would open in the portal, signed in. */
export const redirectSystemPath = ({ initial }: { initial: boolean }) => (initial ? '/' : null);
