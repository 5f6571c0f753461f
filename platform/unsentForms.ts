// Only a browser sends forms by itself.
export {};
