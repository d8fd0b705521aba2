/** A browser leaves none. */
export const deleteTakenPhotos = () => undefined;
