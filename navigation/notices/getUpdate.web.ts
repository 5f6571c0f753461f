/** Reloading the page loads the newest version. */
export const getUpdate = () => window.location.reload();
