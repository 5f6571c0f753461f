/** The newest version comes with the page. */
export const getUpdate = () => window.location.reload();
