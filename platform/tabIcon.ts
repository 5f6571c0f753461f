/** A phone draws its app icons itself. */
export const showTabIcon = (_name: string | null) => {};
