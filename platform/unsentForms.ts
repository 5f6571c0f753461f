// Nothing to do on phones: only a browser sends forms by itself.
export {};
